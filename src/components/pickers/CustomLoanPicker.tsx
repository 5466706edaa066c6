/*
 * Asks for the number of a loan, which can be typed or picked from the customer's own loans or
 * contacts. getKind describes both sources to the parent class: own loans are read from the server
 * and filtered by the definition values, contacts become ContactLoan rows. The picked row lives in
 * the state, from where it goes into the answer and, whenever it changes, to onPicked.
 */
import {readLoans} from '../../domain/loans/readLoans';
import {i18n, textOfCode} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {ContactInfoType} from '../../server/services/contacts';
import type {LoanRecord} from '../../server/services/loans';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';
import {isIbanNumberFormat} from '../../util/iban';
import {CustomText} from '../basics/CustomText';
import type {BpmsInputValue} from '../inputs/formField/contract';
import type {TextRules} from '../inputs/formField/rules';
import {accepts} from './objectPicker/definitions';
import type {ObjectKind} from './objectPicker/ObjectKind';
import {ObjectPicker, type ObjectPickerProps, type ObjectPickerState} from './objectPicker/ObjectPicker';
import {ObjectRow} from './objectPicker/ObjectRow';

interface ContactLoan {
  loanNumber: string;
  contactType: ContactInfoType;
  isContact: true;
}

/**
 * Both kinds have loanNumber, so code that needs just the number treats them alike; isContact
 * tells them apart where more is wanted.
 */
type LoanRow = LoanRecord | ContactLoan;

interface CustomLoanPickerProps extends ObjectPickerProps, Pick<TextRules, 'minLength' | 'maxLength'> {
  editable?: boolean;
  /** A loan may also be paid to somebody's IBAN. */
  hasIbanContacts?: boolean;
  /** Called without a loan when the number was changed or cleared after picking one. */
  onPicked?: (loan?: LoanRow) => void;
}

interface LoanAnswer extends BpmsInputValue {
  /** Absent when the number was typed. */
  loanObject?: LoanRow;
}

/**
 * The most loans that loadAccepted requests. It asks once, from offset 0, and fetches no further
 * pages.
 */
const LENGTH = 32_800;

const renderLoan = (loan: LoanRow) => {
  // A contact has neither amount nor type, so its row shows the number alone. An IBAN is held in
  // loanNumber as well, and only its icon sets it apart.
  if ('isContact' in loan) {
    const icon = loan.contactType === 'IBAN' ? Icons.iBan : Icons.bpms.simpleLoan;
    return <ObjectRow icon={icon} iconColor={Colors.bpms.loanIcon} number={loan.loanNumber} />;
  }
  // The amount is shown in IRR when the loan's currency is empty or absent.
  const {loanNumber, amount, currency, type} = loan;
  return (
    <ObjectRow
      icon={Icons.bpms.simpleLoan}
      iconColor={Colors.bpms.loanIcon}
      number={loanNumber}
      name={formatAmountWithCurrency(amount, currency || 'IRR')}
    >
      <CustomText style={Typography.row}>{textOfCode('loan.loanType', type, '')}</CustomText>
    </ObjectRow>
  );
};

/** The number of a loan, as a form of the server asks for it. */
export class CustomLoanPicker extends ObjectPicker<LoanRow, CustomLoanPickerProps, LoanAnswer> {
  override componentDidUpdate(props: CustomLoanPickerProps, before: ObjectPickerState<LoanRow>) {
    // The parent has update work of its own, which this override would drop without the call.
    super.componentDidUpdate(props, before);
    const {picked} = this.state;
    // Compares by reference. Going from one loan to another reports the new one, going from a loan
    // to undefined reports undefined, and undefined on both sides reports nothing.
    if (picked !== before.picked) this.props.onPicked?.(picked);
  }

  getValue = (): LoanAnswer => ({...this.answer, loanObject: this.state.picked});

  protected getKind(): ObjectKind<LoanRow> {
    // The result depends on the props and, through isComplete, on the number in the state, so a
    // kept copy would go stale with the next change of either.
    const {title = i18n('bpms.loan'), editable, hasIbanContacts, minLength, maxLength} = this.props;
    return {
      title,
      field: {
        placeholder: title,
        editable,
        number: true,
        isComplete: isIbanNumberFormat(this.state.value, true),
      },
      rules: {minLength, maxLength},
      buttonIcon: Icons.bpms.loan,
      loadOwn: () => this.loadAccepted(),
      contacts: {
        wantedBy: 'CONTACT_LOAN',
        kinds: hasIbanContacts ? ['LOAN', 'IBAN'] : ['LOAN'],
        toRow: ({value, type}) => ({loanNumber: value, contactType: type, isContact: true}),
      },
      numberOf: ({loanNumber}) => loanNumber,
      // A contact has no type, so the search gets undefined in its place and can match only the
      // number.
      searched: loan => [loan.loanNumber, 'type' in loan ? loan.type : undefined],
      renderRow: renderLoan,
    };
  }

  private async loadAccepted(): Promise<LoanRecord[]> {
    // Without definition values, each condition below gets undefined as its wanted value.
    const wanted = this.props.definitionValues ?? {};
    const {data} = await Services.loanList({offset: 0, length: LENGTH});
    // A loan has to meet all five conditions. One without payable is treated as not payable,
    // CURRENCY is consulted only when LOAN_CURRENCY is null or undefined, and a loan without a
    // branch is compared with undefined as its code.
    return readLoans(data.contracts).filter(
      ({payable = false, type, status, currency, branch}) =>
        accepts(wanted.PAID_LOAN, payable) &&
        accepts(wanted.LOAN_TYPE, type) &&
        accepts(wanted.LOAN_STATUS, status) &&
        accepts(wanted.LOAN_CURRENCY ?? wanted.CURRENCY, currency) &&
        accepts(wanted.LOAN_BRANCH_CODE, branch?.code),
    );
  }
}
