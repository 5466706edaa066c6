/*
 * Offers the calendars for one language as a group of radio buttons. The group holds the selection
 * itself, while the row supplies the first value and passes each change to onChoose. If that
 * fails, the row sets the group back.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {RadioGroup} from '../../../components/inputs/RadioGroup';
import {i18n} from '../../../i18n/i18n';
import {CALENDAR_TYPES} from '../../../store/constants/app';
import type {CalendarType, LanguageEntry} from '../../../store/GlobalStore';
import {Colors} from '../../../theme/Colors';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {calendarOf} from './languageCalendars';

interface CalendarRowProps {
  language: LanguageEntry;
  /** Rejects if the choice couldn't be stored. */
  onChoose: (calendar: CalendarType) => Promise<void>;
}

/** A language and the calendar of its dates. */
export const CalendarRow = ({language, onChoose}: CalendarRowProps) => {
  // The default value only sets where the group starts, so a later correction needs this handle.
  const choice = useRef<RadioGroup>(null);
  // On a rejection calendarOf is asked afresh and still gives the old calendar, because the store
  // is changed only after the phone has kept the choice. If "gregorian" can't be stored over
  // "jalali", the group returns to "jalali". The row may be gone by then, hence the "?.".
  const choose = (calendar: string) =>
    void onChoose(calendar as CalendarType).catch(() => choice.current?.setValue(calendarOf(language)));
  // calendarOf answers in small letters and must equal an option's value for that option to start
  // selected.
  return (
    <View style={styles.row}>
      <CustomText style={styles.language}>{language.title}</CustomText>
      <RadioGroup
        ref={choice}
        label={language.title}
        options={Object.values(CALENDAR_TYPES).map(value => ({title: i18n(`login.${value}`), value}))}
        defaultSelectedValue={calendarOf(language)}
        onSelectionChange={choose}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    // At the end, the last option keeps the same distance by itself.
    paddingStart: Spacing.edge,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightDivider,
  },
  language: {...Typography.text, flexShrink: 1, color: Colors.textDark},
});
