import type {DepositItem} from '../../domain/accounts/DepositItem';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {Images} from '../../theme/Images';
import {copyNumber} from './copyNumber';
import {DepositSliderItem} from './slider/deposits/DepositSliderItem';
import {RotatableDepositSliderItem} from './slider/deposits/RotatableDepositSliderItem';
import {ItemSlider, type ItemSliderProps} from './slider/ItemSlider';

type DepositSliderProps = ItemSliderProps<DepositItem> & {
  /** In any order. */
  depositList: readonly DepositItem[];
  /** The position to open at, as `getCurrentSliderIndex` gave it; 0 counts as none. */
  currentItemIndex?: number;
};

/** The customer's deposits side by side, to pay from or to look after. */
export class DepositSlider extends ItemSlider<DepositItem, RotatableDepositSliderItem, DepositSliderProps> {
  protected override readonly empty = {
    image: Images.emptyLists.depositSliderEmpty,
    message: 'accountInfoScreen.noDepositForSlider',
    errorMessage: 'accountInfoScreen.errorDepositList',
  } as const;

  getDepositItem = this.itemAt;
  resetRotatedDeposits = this.turnAllBack;
  setNicknameValueOnDeposit = this.showNickname;

  copyIbanNumberToClipboard = ({ibanNumber}: DepositItem) => copyNumber(ibanNumber, 'iban');
  copyDepositNumberToClipboard = ({depositNumber}: DepositItem) => copyNumber(depositNumber, 'deposit');

  protected override keyOf({depositNumber}: DepositItem): string {
    return depositNumber;
  }

  /** After `setBalanceUpdated(true)`, a changed list isn't taken over. */
  protected override isListOutdated(): boolean {
    return !this.balanceUpdated || this.items.length === 0;
  }

  protected override sortedItems(): DepositItem[] {
    return DepositUtils.sortDepositItems(this.props.depositList);
  }

  protected override startPosition() {
    return this.props.currentItemIndex;
  }

  protected override renderFace(deposit: DepositItem) {
    const {depositNumber} = deposit;
    return this.props.rotatable ? (
      <RotatableDepositSliderItem
        key={depositNumber}
        ref={this.keepFace(deposit)}
        depositItem={{...deposit}}
        onCopyIbanPress={() => this.copyIbanNumberToClipboard(deposit)}
        onCopyDepositPress={() => this.copyDepositNumberToClipboard(deposit)}
      />
    ) : (
      <DepositSliderItem key={depositNumber} depositItem={{...deposit}} {...this.footerOf(deposit)} />
    );
  }
}
