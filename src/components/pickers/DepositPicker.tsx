/*
 * Lets the customer choose a deposit by describing deposits to the shared account picker: their
 * look, their loading and what stands for no choice. Loading takes the known deposits, narrows
 * them by the filter and reject props and sorts what is left. A list given by props goes to the
 * parent through given() and doesn't pass these steps here.
 */
import type {ReactNode} from 'react';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {knownDeposits} from '../../domain/accounts/loadDeposits';
import {CustomerImages} from '../../theme/CustomerImages';
import {Icons} from '../../theme/Icons';
import {AccountPicker, type AccountKind, type AccountPickerProps} from './accountPicker/AccountPicker';

/**
 * Has the key of a deposit but no number, so code that reads depositNumber works the same with and
 * without a choice.
 */
interface NoDeposit {
  depositNumber: undefined;
}

interface DepositPickerProps extends AccountPickerProps<DepositItem | NoDeposit> {
  /** Only deposits with all of these values are offered. */
  filter?: Partial<DepositItem>;
  /** Deposits with all of these values are left out. */
  reject?: Partial<DepositItem>;
  /** Takes the place of the field. */
  customInputView?: (value: string, open: () => void) => ReactNode;
  /** Offered as it is, in place of the customer's deposits. */
  preDefiendDepositList?: DepositItem[];
}

/** Chooses one of the customer's deposits. */
export class DepositPicker extends AccountPicker<DepositItem, NoDeposit, DepositPickerProps> {
  protected override readonly kind: AccountKind<DepositItem, NoDeposit> = {
    title: 'transfer.deposit',
    look: {
      icon: Icons.homeButtons.deposit,
      logo: CustomerImages.logoSmall,
      statusTexts: 'depositStatusTypes',
      goodStatus: 'OPEN',
    },
    field: {type: 'deposit'},
    nothing: {depositNumber: undefined},
    // Reads filter and reject at the moment of loading, not when the picker is made.
    load: () => this.loadOffered(),
    retriesEmpty: false,
    takeBalances: DepositUtils.updateDepositListWithNewBalanceList,
  };

  setValue = (value: string): void => this.setState({value});

  override render() {
    const {customInputView} = this.props;
    // The custom view replaces all that the parent would draw, so the function passed to it is its
    // way to open the sheet.
    return customInputView ? customInputView(this.state.value, this.showPickerModal) : super.render();
  }

  protected override given() {
    return this.props.preDefiendDepositList;
  }

  private async loadOffered(): Promise<DepositItem[]> {
    const {filter, reject} = this.props;
    const deposits = await knownDeposits();
    const wanted = filter ? DepositUtils.filterDeposits(deposits, filter) : deposits;
    // Rejection goes by object identity, so filterDeposits has to return the very objects of its
    // input, not copies. Without reject the set is empty and nothing is left out; if one of three
    // wanted deposits matches reject, two remain.
    const rejected = new Set(reject && DepositUtils.filterDeposits(wanted, reject));
    return DepositUtils.sortDepositItems(
      wanted.filter(deposit => !rejected.has(deposit)),
      true,
    );
  }
}
