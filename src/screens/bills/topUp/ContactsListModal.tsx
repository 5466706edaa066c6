/*
 * Adds operators to the general screen of phone contacts. When a list of operators comes with the
 * props, each row gets a mark with its operator's title and colour; without it the screen has no
 * marks.
 */
import type {NumberMark} from '../../../components/contacts/PhoneContactRow';
import {
  PhoneContactsScreen,
  type PhoneContactsScreenProps,
} from '../../../components/contacts/PhoneContactsScreen';
import type {PhoneRow} from '../../../components/contacts/phoneRows';
import {toSimNumber} from '../../../domain/contacts/phoneNumbers';
import {i18n} from '../../../i18n/i18n';
import type {TopUpOperator} from '../../../server/services/topUp';
import {Colors} from '../../../theme/Colors';
import {lookOf} from './operatorLook';
import {recognise} from './recognise';

interface WithOperators {
  /** Where each number is shown with its operator. */
  topUpList?: readonly TopUpOperator[];
}

export type ContactsListProps = PhoneContactsScreenProps & WithOperators;

/**
 * Merges the screen's name and props into the shared Screens type; it has no effect at run time.
 */
declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ContactsListModal': ContactsListProps;
  }
}

/**
 * A number that matches no operator still gets a mark, with the error text.
 */
const operatorOf = ({phoneNumber}: PhoneRow, operators: readonly TopUpOperator[]): NumberMark => {
  const {operator} = recognise(toSimNumber(phoneNumber), operators);
  return operator
    ? {text: operator.title, textColor: Colors.textDark, color: lookOf(operator.operator).color}
    : {
        text: i18n('exceptions.operatorError'),
        textColor: Colors.failedTextColor,
        color: Colors.failedTextColor,
      };
};

/** Chooses a phone number of somebody in the phone's address book, where it is charged with its operator. */
export class ContactsListModal extends PhoneContactsScreen<WithOperators> {
  /**
   * Decided once, when the screen is created: a topUpList that arrives later doesn't bring the
   * marks.
   */
  protected override readonly markOf = this.props.topUpList
    ? (row: PhoneRow) => operatorOf(row, this.props.topUpList ?? [])
    : undefined;
}
