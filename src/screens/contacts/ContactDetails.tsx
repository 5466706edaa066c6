/*
 * Shows one contact with the accounts kept for them and starts the changes the customer asks for.
 * Adding, changing or removing an account ends in `goOn`, which gets the contact id that the
 * change returned. Deleting the whole contact passes it by and ends in `onGone`.
 */
import {ScrollView} from 'react-native';
import {copyToClipboard} from '../../components/accounts/copyNumber';
import {showSuccess} from '../../core/overlays/show';
import {nameOf, plainNumber} from '../../domain/contacts/contactBook';
import {i18n, textOfCode} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import type {ContactInfo} from '../../server/services/contacts';
import {useObservable} from '../../store/Observable';
import {replacePlaceholders} from '../../util/placeholders';
import {askForBankInfo} from './AddBankInfo';
import {askForRemoval} from './askForRemoval';
import {BankInfoList} from './BankInfoList';
import {ContactHeader} from './ContactHeader';
import type {ShownContact} from './ShownContact';

interface ContactDetailsProps {
  contact: ShownContact;
  onEdit: () => unknown;
  /** Called when the bank no longer has this contact. */
  onGone: () => unknown;
}

/** Everything that is kept of a contact. Each change is saved at once. */
export const ContactDetails = ({contact, onEdit, onGone}: ContactDetailsProps) => {
  // Called for the subscription alone: `person` is read from `contact` afresh on each render.
  useObservable(contact);
  const {person} = contact;

  // An empty id means there is nothing left to reload. Otherwise the returned id is used and not
  // the one in `person`, so a contact that was saved under another id is still found.
  const goOn = (contactId: string, text: TextKey) => {
    if (contactId === '') return onGone();
    showSuccess(i18n('general.success'), i18n(text));
    void contact.reload(contactId);
  };
  // With `replaced` the sheet starts from that entry, without it from nothing. `onAdd` below calls
  // this through an arrow, because the button would otherwise pass its press event as `replaced`.
  const ask = (replaced?: ContactInfo) =>
    askForBankInfo({
      item: replaced,
      // If `contact.add` fails, `goOn` is skipped and the failure reaches the waiting sheet. The
      // reload is not awaited, so it doesn't hold the sheet open.
      addBankInformation: async info =>
        goOn(await contact.add(info, replaced), 'contact.registerNewBankInfoSuccess'),
    });

  // A copied number is digits only: the last replacement drops any letters and separators that
  // `plainNumber` leaves.
  return (
    <ScrollView>
      <ContactHeader
        person={person}
        onEdit={onEdit}
        onDelete={() =>
          askForRemoval(
            replacePlaceholders(i18n('contact.removeFromContactList'), nameOf(person)),
            contact.delete,
            onGone,
          )
        }
      />
      <BankInfoList
        infoList={person.infoList}
        onAdd={() => ask()}
        onEdit={ask}
        onRemove={info =>
          askForRemoval(
            i18n('contact.removeFromBankInfo'),
            () => contact.remove(info),
            contactId => goOn(contactId, 'contact.deleteBankInfoSuccess'),
          )
        }
        onCopy={({contactInfoType, value}) =>
          copyToClipboard(
            plainNumber(value, contactInfoType).replace(/\D/g, ''),
            textOfCode('contact.contactInfoType', contactInfoType, ''),
          )
        }
      />
    </ScrollView>
  );
};
