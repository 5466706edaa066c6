/*
 * Reads the phone's address book and shows either a searchable list or a view that asks for
 * access. The answer of the read decides: an array becomes rows, while a text such as
 * "neverAskAgain" leads to the request for access. Searching narrows the rows already read and
 * starts no new read. After a final refusal the address book is read again whenever the app
 * becomes active.
 */
import {useEffect, useEffectEvent, useMemo, useState} from 'react';
import {AppState, StyleSheet, View} from 'react-native';
import {useLoaded} from '../../core/useLoaded';
import {i18n} from '../../i18n/i18n';
import {addressBook} from '../../platform/addressBook';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {Spacing} from '../../theme/Spacing';
import {ScreenView} from '../frame/screenView/ScreenView';
import {CustomList} from '../lists/CustomList';
import {ListSearch} from '../lists/ListSearch';
import {AndroidPermissionDenyView} from '../overlays/AndroidPermissionDenyView';
import {PhoneContactRow, type NumberMark} from './PhoneContactRow';
import {findByName, toPhoneRows, type PhoneRow} from './phoneRows';

interface PhoneContactsProps {
  kinds: readonly string[];
  markOf?: (row: PhoneRow) => NumberMark;
  onChosen: (row: PhoneRow) => void;
  onBack: () => void;
}

/** Lists the phone's contacts, or asks for the permission to read them. */
export const PhoneContacts = ({kinds, markOf, onChosen, onBack}: PhoneContactsProps) => {
  const {data, error, loading, load: read} = useLoaded(addressBook.read);
  const [searched, setSearched] = useState<string>();
  // Stays undefined unless the answer is an array, which lets renderContent tell a refusal from an
  // address book without matching numbers, whose rows are an empty list. The rows are built anew
  // when kinds is another array, even one with the same content.
  const rows = useMemo(() => (Array.isArray(data) ? toPhoneRows(data, kinds) : undefined), [data, kinds]);
  const isFinal = data === 'neverAskAgain';
  // Calls the read of the latest render without being a dependency of the effect, so the listener
  // isn't replaced on each render.
  const readAgain = useEffectEvent(read);
  useEffect(() => {
    if (!isFinal) return undefined;
    // Read again when the app comes back: the customer may have allowed it in the settings.
    const listener = AppState.addEventListener('change', state => {
      if (state === 'active') void readAgain();
    });
    return () => listener.remove();
  }, [isFinal]);

  const renderContent = () => {
    const hasFailed = error !== undefined;
    // Before the first answer there is neither data nor an error. Counting that as reading keeps
    // the request for access from showing too early.
    const isReading = loading || (!data && !hasFailed);
    if (rows || isReading || hasFailed)
      return (
        <CustomList<PhoneRow>
          data={findByName(rows ?? [], searched)}
          loading={isReading}
          hasError={hasFailed}
          emptyMessage={hasFailed ? undefined : i18n('messages.noItemToShow')}
          emptyMessageImage={Images.contact.noContact}
          onTrayAgainPress={hasFailed ? read : undefined}
          keyExtractor={({name, digits}) => `${digits} ${name}`}
          // Rows without a name are lower, so positions can't be calculated.
          getItemLayout={undefined}
          renderItem={({item}) => <PhoneContactRow row={item} mark={markOf?.(item)} onPress={onChosen} />}
        />
      );
    // After a final refusal the button opens the settings instead of reading again. Where
    // openSettings is undefined, the button is disabled.
    const allow = isFinal ? addressBook.openSettings : read;
    return (
      <AndroidPermissionDenyView
        noAccessImg={Icons.contactBook}
        accessInfoText={i18n(isFinal ? 'topUp.neverAskAgain' : 'topUp.accessToContacts')}
        onBackClick={onBack}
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
