/*
 * Lets a form ask for a deposit number, which is typed or picked from the customer's own deposits
 * or from contacts. `ObjectPicker` does the work and keeps the answer; this class tells it through
 * `getKind` how a deposit is loaded, searched, drawn and reported. The customer's own deposits
 * pass the definitions of the form first, in `loadAccepted`.
 */
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {knownDeposits} from '../../domain/accounts/loadDeposits';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {splitDepositNumber} from '../../util/depositNumber';
import type {TextRules} from '../inputs/formField/rules';
import {BalanceLine} from './BalanceLine';
import {accepts} from './objectPicker/definitions';
import type {ObjectKind} from './objectPicker/ObjectKind';
import {ObjectPicker, type ObjectPickerProps} from './objectPicker/ObjectPicker';
import {ObjectRow} from './objectPicker/ObjectRow';

/** One of the customer's own, or the number and name of somebody else's. */
type DepositRow = Pick<DepositItem, 'depositNumber'> & Partial<DepositItem>;

interface CustomDepositPickerProps extends ObjectPickerProps, TextRules {
  placeholder?: string;
  editable?: boolean;
  /** Called without a number when the field was cleared. */
  onDepositNumberSelected?: (deposit: Partial<DepositRow>) => void;
}

/** The number of a deposit, as a form of the server asks for it. */
export class CustomDepositPicker extends ObjectPicker<DepositRow, CustomDepositPickerProps> {
  getValue = () => this.answer;

  /**
   * Made from the current props at each call. A typed number gets its dashes in `asPicked`: the
   * parts that `splitDepositNumber` finds are joined, and where it finds none the result is
   * undefined.
   */
  protected getKind(): ObjectKind<DepositRow> {
    const {title = i18n('transfer.deposit'), placeholder, editable, onDepositNumberSelected} = this.props;
    return {
      title,
      field: {
        placeholder: placeholder || title,
        editable,
        type: 'deposit',
        keyboardType: 'number-pad',
        clearButton: true,
      },
      rules: this.props,
      // The keyboard for numbers has no dash.
      asPicked: typed => splitDepositNumber(typed)?.join('-'),
      buttonIcon: Icons.bpms.deposit,
      loadOwn: () => this.loadAccepted(),
      hasBalances: true,
      contacts: {
        wantedBy: 'CONTACT_DEPOSIT',
        kinds: ['DEPOSIT'],
        // The title of the contact comes first, and the full name, trimmed, only when that is
        // empty. Such a row has nothing but a number and a name.
        toRow: ({value, title: name, fullName}) => ({
          depositNumber: value,
          nickname: name || fullName.trim(),
        }),
      },
      numberOf: ({depositNumber}) => depositNumber,
      // The balance can be searched too, beside number and name.
      searched: ({depositNumber, nickname, balance}) => [depositNumber, nickname, balance],
      // The balance line depends on the currency, not the balance: a row from the contacts has no
      // currency and so no line, while a deposit with a currency but no balance shows a dash.
      renderRow: ({depositNumber, nickname, balance, balanceCurrency}) => (
        <ObjectRow
          icon={Icons.bpms.deposit}
          iconColor={Colors.bpms.depositIcon}
          number={depositNumber}
          name={nickname || i18n('transfer.myDeposit')}
        >
          {balanceCurrency !== undefined && (
            <BalanceLine balance={balance} balanceCurrency={balanceCurrency} />
          )}
        </ObjectRow>
      ),
      // After clearing there is no row; the empty object lets the owner read `depositNumber` as
      // undefined without a check.
      onChosen: (deposit = {} as DepositRow) => onDepositNumberSelected?.(deposit),
    };
  }

  /**
   * A deposit is offered only if it passes all five tests; a failure of `knownDeposits` rejects
   * here too.
   */
  private async loadAccepted(): Promise<DepositItem[]> {
    // Without definitions each list is undefined. `CURRENCY` counts only where `DEPOSIT_CURRENCY`
    // is absent; the two are never combined.
    const wanted = this.props.definitionValues ?? {};
    return (await knownDeposits()).filter(
      ({withdrawalOptionstatus, type, status, currency, groupType}) =>
        accepts(wanted.DEPOSIT_WITHDRAWAL_OPTION, withdrawalOptionstatus) &&
        accepts(wanted.DEPOSIT_TYPE, type) &&
        accepts(wanted.DEPOSIT_STATUS, status) &&
        accepts(wanted.DEPOSIT_CURRENCY ?? wanted.CURRENCY, currency) &&
        accepts(wanted.DEPOSIT_GROUP, groupType),
    );
  }
}
