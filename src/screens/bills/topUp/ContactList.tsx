/*
 * Lists the phone numbers of the address book with a search, or shows a page that asks for access.
 * The book is read on mount into a Loadable, whose data is either the people or the reason of a
 * refusal, and this decides which of the two is drawn. People are turned into rows, filtered by
 * the searched name, and a touched row goes to onChosen.
 */
import {useEffect, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {CustomList} from '../../../components/lists/CustomList';
import {ListSearch} from '../../../components/lists/ListSearch';
import {AndroidPermissionDenyView} from '../../../components/overlays/AndroidPermissionDenyView';
import {Loadable} from '../../../core/Loadable';
import {i18n} from '../../../i18n/i18n';
import {addressBook, type Person, type Refusal} from '../../../platform/addressBook';
import type {TopUpOperator} from '../../../server/services/topUp';
import {useObservable} from '../../../store/Observable';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Images} from '../../../theme/Images';
import {Spacing} from '../../../theme/Spacing';
import {ContactRow} from './ContactRow';
import {findByName, toPhoneRows, type PhoneRow} from './phoneRows';

interface ContactListProps {
  operators?: readonly TopUpOperator[];
  kinds: readonly string[];
  onChosen: (row: PhoneRow) => void;
  onBack: () => void;
}

/** The phone's contacts, once the customer lets the app read them. */
export const ContactList = ({operators, kinds, onChosen, onBack}: ContactListProps) => {
  // Made once and kept for the component's life, as the effect below depends on it: a new one at
  // each render would start the reading again.
  const [book] = useState(() => new Loadable<Person[] | Refusal>());
  const {data, error, loading} = useObservable(book);
  const [searched, setSearched] = useState<string>();
  // Stays undefined before the reading ends and after a refusal, whereas an address book without
  // people gives an array. The memo spares the conversion while the customer types a search, as
  // long as kinds is the same array.
  const rows = useMemo(() => (Array.isArray(data) ? toPhoneRows(data, kinds) : undefined), [data, kinds]);
  const read = () => book.load(addressBook.read);
  // Loads on mount and lets go on unmount, so that a late answer isn't kept for a screen that has
  // gone.
  useEffect(() => {
    void book.load(addressBook.read);
    return () => book.forget();
  }, [book]);

  const renderContent = () => {
    // Neither data nor an error also means reading: the first render comes before the effect has
    // started the load, and without this the access page would flash up.
    const isReading = loading || (!data && error === undefined);
    if (rows || isReading)
      return (
        <CustomList<PhoneRow>
          data={findByName(rows ?? [], searched)}
          loading={isReading}
          emptyMessage={i18n('messages.noItemToShow')}
          emptyMessageImage={Images.contact.noContact}
          keyExtractor={({name, digits}) => `${digits} ${name}`}
          // Names are there or not.
          getItemLayout={undefined}
          keyboardShouldPersistTaps="handled"
          renderItem={({item}) => <ContactRow row={item} operators={operators} onPress={onChosen} />}
        />
      );
    // Here the reading has ended without people, by a refusal or an error. After 'neverAskAgain'
    // asking again is no use, so the button leads to the settings, and is disabled where there is
    // no way to open them. Otherwise it reads once more.
    const isFinal = data === 'neverAskAgain';
    const allow = isFinal ? addressBook.openSettings : read;
    return (
      <AndroidPermissionDenyView
        noAccessImg={Icons.contactBook}
        accessInfoText={i18n(isFinal ? 'topUp.neverAskAgain' : 'topUp.accessToContacts')}
        backIcon={Icons.menu}
        backText={i18n('general.back')}
        onBackClick={onBack}
        permissionAccessIcon={Icons.contactBook}
        allowAccessText={i18n('topUp.allowContactsAccess')}
        onCheckPermissionClick={allow}
        checkPermissionDisable={!allow}
      />
    );
  };
  return (
    <ScreenView hasMargin={false} hasRadius={false} paddingHorizontal={0}>
      <View style={styles.search}>
        <ListSearch onSearch={setSearched} />
      </View>
      <View style={styles.content}>{renderContent()}</View>
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  search: {paddingBottom: Spacing.cards, borderBottomWidth: 1, borderBottomColor: Colors.divider},
  content: {flex: 1},
});
