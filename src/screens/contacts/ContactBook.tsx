/*
 * Shows the contact book as a list in sections, or what stands in its place while there is none.
 * It observes `book` and chooses in a fixed order: no data gives a loader or an error, an empty
 * book gives an invitation to add somebody, and the rest goes to the list. The search narrows the
 * people before they are divided into sections. Loading is left to the owner of `book`, who is
 * called when the customer wants another try.
 */
import {memo, useMemo} from 'react';
import {SectionList, StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Icon} from '../../components/basics/Icon';
import {Loader} from '../../components/basics/Loader';
import {Touchable} from '../../components/basics/Touchable';
import type {Loadable} from '../../core/Loadable';
import {nameOf, type ContactPerson} from '../../domain/contacts/contactBook';
import {i18n} from '../../i18n/i18n';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {listRow} from '../../theme/listRow';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {localizeNumbers} from '../../util/digits';
import {rowKeys} from '../../util/rowKeys';
import {searchPeople, toSections} from './contactSections';

interface ContactBookProps {
  /**
   * Undefined data means that nothing has been loaded yet, while an empty array is a book without
   * people.
   */
  book: Loadable<ContactPerson[]>;
  /** What the customer searches; empty while they don't. */
  search: string;
  /**
   * Should stay the same function between renders, or the memoized rows are all drawn again.
   */
  onOpen: (person: ContactPerson) => unknown;
  onAdd: () => unknown;
  onTryAgain: () => unknown;
}

/**
 * Drawn again only when `person` or `onOpen` is another object than before, which spares the rows
 * when the list renders for a different reason.
 */
const Row = memo(({person, onOpen}: {person: ContactPerson} & Pick<ContactBookProps, 'onOpen'>) => (
  <Touchable style={styles.row} onPress={() => onOpen(person)}>
    <Icon icon={Icons.contact.contactCicle} size={32} color={Colors.contact.contactIcon} />
    <CustomText style={styles.name}>{localizeNumbers(nameOf(person))}</CustomText>
  </Touchable>
));
// The arrow function inside `memo` has no name of its own for React's developer tools to show.
Row.displayName = 'Row';

/** Everybody in the contact book, by the letters that their names begin with. */
export const ContactBook = ({book, search, onOpen, onAdd, onTryAgain}: ContactBookProps) => {
  const {data, error} = useObservable(book);
  // Runs before the early returns, because hooks must be called in the same order on each render;
  // missing data therefore counts as an empty array. Each section carries its own `keyExtractor`,
  // made from the ids of its rows, and `SectionList` prefers that to one for the whole list.
  const sections = useMemo(
    () =>
      toSections(searchPeople(data ?? [], search)).map(section => ({
        ...section,
        keyExtractor: rowKeys(section.data, ({id}) => id),
      })),
    [data, search],
  );
  // Data is tested before the error, so an error that arrives beside existing data doesn't replace
  // the list.
  if (!data)
    return (
      <View style={styles.centred}>
        {error === undefined ? (
          <Loader loading />
        ) : (
          <ErrorMessage error={error} onTrayAgainPress={onTryAgain} />
        )}
      </View>
    );
  // Tests the whole book and not the search result. In a book of 3 people, a search that matches
  // nobody passes this point and is left to `ListEmptyComponent`.
  if (data.length === 0)
    return (
      <View style={styles.centred}>
        <ErrorMessage
          image={Images.contact.noContact}
          message={i18n('contact.emptyContactListMessage')}
          customButton={
            <Touchable accessibilityLabel={i18n('contact.addContact')} style={styles.add} onPress={onAdd}>
              <Icon icon={Icons.generalMedium.plus} size={24} color={Colors.white} />
            </Touchable>
          }
        />
      </View>
    );
  // A `windowSize` of 5 keeps about two screen heights of rows above and two below the visible
  // one. With "handled", a tap on a row opens it even while the search keyboard is up, instead of
  // just closing the keyboard.
  return (
    <SectionList
      sections={sections}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      stickySectionHeadersEnabled={false}
      ListEmptyComponent={<ErrorMessage message={i18n('messages.noItemToShow')} style={styles.nobody} />}
      renderSectionHeader={({section: {title}}) => (
        <View style={styles.header}>
          <CustomText style={styles.letter}>{localizeNumbers(title.toUpperCase())}</CustomText>
        </View>
      )}
      renderItem={({item}) => <Row person={item} onOpen={onOpen} />}
    />
  );
};

const styles = StyleSheet.create({
  centred: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  nobody: {paddingVertical: Spacing.wide},
  add: {
    width: 56,
    height: 56,
    marginTop: Spacing.groups,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CustomerColors.primary,
  },
  header: {minHeight: 35, paddingHorizontal: Spacing.edge, justifyContent: 'center'},
  letter: {width: 38, fontSize: 18, lineHeight: 38, textAlign: 'center', color: Colors.textDark2},
  row: listRow,
  name: {...Typography.choice, flex: 1},
});
