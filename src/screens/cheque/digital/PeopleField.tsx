import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {SectionTitle} from '../../../components/basics/SectionTitle';
import {deletionOf} from '../../../components/lists/deletionOf';
import {SwipeRow} from '../../../components/lists/SwipeRow';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {PersonRow} from './People';
import type {Person} from './readCheque';

interface PeopleFieldProps<Someone> {
  title: string;
  /** What the button at the end of the title does. */
  addLabel: string;
  /** In the order in which they were added. */
  people: readonly Someone[];
  onChange: (people: Someone[]) => void;
  /** Asks for somebody, and hands them on. */
  askForPerson: (add: (person: Someone) => void) => void;
}

/** Collects those to whom a cheque goes, or who sign for them: the newest on top, each can be pushed aside and removed. */
export const PeopleField = <Someone extends Person>({
  title,
  addLabel,
  people,
  onChange,
  askForPerson,
}: PeopleFieldProps<Someone>) => (
  <View style={styles.field}>
    <SectionTitle
      title={title}
      actionIcon={Icons.addNew}
      actionLabel={addLabel}
      onActionIconPress={() => askForPerson(person => onChange([...people, person]))}
    />
    {people.length === 0 && <CustomText style={styles.empty}>{i18n('payCheque.noItemToShow')}</CustomText>}
    {people
      .map((person, place) => (
        <SwipeRow
          key={place}
          hints={place === people.length - 1}
          actionWidth={60}
          actions={[
            deletionOf(
              person.name ?? person.signerId ?? '',
              () => onChange(people.filter(other => other !== person)),
              Icons.payCheque.deleteReceiver,
            ),
          ]}
        >
          <PersonRow person={person} />
        </SwipeRow>
      ))
      .reverse()}
  </View>
);

const styles = StyleSheet.create({
  field: {marginTop: Spacing.cards},
  empty: {...Typography.text, textAlign: 'center', color: Colors.textDark2},
});
