import {BaseScreen} from '../../../core/BaseScreen';
import type {TopUpOperator} from '../../../server/services/topUp';
import {ContactList} from './ContactList';
import type {PhoneRow} from './phoneRows';

export interface ContactsListProps {
  /** Gets the chosen number as the phone has it. */
  getPhoneNumberFromContactsModal: (phoneNumber: string, name: string) => void;
  /** Where each number is shown with its operator. */
  topUpList?: readonly TopUpOperator[];
  /** The kinds of numbers that are listed, such as "mobile". */
  validTypeList: readonly string[];
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ContactsListModal': ContactsListProps;
  }
}

/** Chooses a phone number of somebody in the phone's address book. */
export class ContactsListModal extends BaseScreen<ContactsListProps> {
  override render() {
    const {topUpList, validTypeList} = this.props;
    return (
      <ContactList
        operators={topUpList}
        kinds={validTypeList}
        onChosen={this.choose}
        onBack={() => this.navigationPop()}
      />
    );
  }

  private readonly choose = ({phoneNumber, name}: PhoneRow) =>
    this.navigationPop(false, false, () => this.props.getPhoneNumberFromContactsModal(phoneNumber, name));
}
