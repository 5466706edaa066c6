import {BaseScreen} from '../../core/BaseScreen';
import type {NumberMark} from './PhoneContactRow';
import {PhoneContacts} from './PhoneContacts';
import type {PhoneRow} from './phoneRows';

export interface PhoneContactsScreenProps {
  /** Gets the chosen number as it is written in the address book. */
  getPhoneNumberFromContactsModal: (phoneNumber: string, name: string) => void;
  /** The kinds of numbers that are listed, such as "mobile". */
  validTypeList: readonly string[];
}

/** Base of the screens that choose a phone number from the phone's address book. */
export abstract class PhoneContactsScreen<More = object> extends BaseScreen<PhoneContactsScreenProps & More> {
  protected readonly markOf?: (row: PhoneRow) => NumberMark;

  override render() {
    return (
      <PhoneContacts
        kinds={this.props.validTypeList}
        markOf={this.markOf}
        onChosen={this.choose}
        onBack={() => this.navigationPop()}
      />
    );
  }

  private readonly choose = ({phoneNumber, name}: PhoneRow) =>
    this.navigationPop(false, false, () => this.props.getPhoneNumberFromContactsModal(phoneNumber, name));
}
