/*
 * Shows today's date and, below it, a row for each available language in which its calendar is
 * chosen. A choice travels from the row to choose, which has it stored and then draws the screen
 * again. A failure takes the way back: the screen shows the message and the row restores its
 * selection.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore, type CalendarType, type LanguageEntry} from '../../../store/GlobalStore';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Typography} from '../../../theme/Typography';
import {Formats, toLocaleDate} from '../../../util/dateFormats';
import {CalendarRow} from './CalendarRow';
import {chooseCalendar} from './languageCalendars';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChangeCalenderScreen': undefined;
  }
}

/** Chooses the calendar of the app's dates, for each language. */
export class ChangeCalenderScreen extends BaseScreen {
  /**
   * Read once, as is the locale below, so the screen keeps the languages it was opened with.
   * Without a list there are no rows.
   */
  private readonly languages = GlobalStore.get(KEYS.AVAILABLE_LANGUAGES) ?? [];
  private readonly locale = GlobalStore.get(KEYS.CURRENT_LOCALE);

  override render() {
    // If no language in the list has the current locale, this is undefined and the title after the
    // colon stays empty.
    const current = this.languages.find(({locale}) => locale === this.locale);
    return (
      <ScreenView paddingHorizontal={0}>
        <ScrollView>
          <View style={styles.today}>
            <Icon icon={Icons.date} size={48} color={CustomerColors.primary} />
            <CustomText role="heading" fontWeight="bold" style={styles.date}>
              {toLocaleDate(new Date(), Formats.simpleDate3)}
            </CustomText>
            <CustomText style={styles.language}>
              {`${i18n('login.currentLanguage')}: ${current?.title ?? ''}`}
            </CustomText>
          </View>
          {this.languages.map(language => (
            <CalendarRow
              key={language.locale}
              language={language}
              onChoose={calendar => this.choose(language, calendar)}
            />
          ))}
        </ScrollView>
      </ScreenView>
    );
  }

  /**
   * The row relies on this promise: it must reject whenever the choice wasn't stored.
   */
  private async choose(language: LanguageEntry, calendar: CalendarType): Promise<void> {
    try {
      await chooseCalendar(language, calendar);
      // The date at the top is formatted while drawing, so it needs a redraw to follow the new
      // calendar. A choice for a language not in use leaves the calendar in force as it is.
      this.forceUpdate();
    } catch (error) {
      this.showError(i18n('general.error'), i18n('exceptions.general_unknown'));
      // Thrown on after the message, because otherwise the row would take the choice as stored and
      // go on showing it.
      throw error;
    }
  }
}

const styles = StyleSheet.create({
  today: {alignItems: 'center', paddingVertical: 30, gap: 8},
  date: {...Typography.title, textAlign: 'center', color: Colors.textDark},
  language: {...Typography.row, textAlign: 'center', color: Colors.textDarkLight},
});
