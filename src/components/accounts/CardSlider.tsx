import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {Images} from '../../theme/Images';
import {copyNumber} from './copyNumber';
import {CardSliderItem} from './slider/cards/CardSliderItem';
import {RotatableCardSliderItem} from './slider/cards/RotatableCardSliderItem';
import {ItemSlider, type ItemSliderProps} from './slider/ItemSlider';

type CardSliderProps = ItemSliderProps<CardItem> & {
  /** In any order. */
  cardSliderItems: readonly CardItem[];
  /** The position to open at, as `getCurrentSliderIndex` gave it; 0 counts as none. */
  currentSliderIndex?: number;
};

/** The customer's cards side by side, to pay from or to look after. */
export class CardSlider extends ItemSlider<CardItem, RotatableCardSliderItem, CardSliderProps> {
  protected override readonly empty = {
    image: Images.emptyLists.cardSliderEmpty,
    message: 'accountInfoScreen.noCardForSlider',
    errorMessage: 'accountInfoScreen.errorCardList',
  } as const;
  private givenCount = 0;

  getCardItem = this.itemAt;
  resetRotatedCard = this.turnAllBack;
  setNicknameValueOnCard = this.showNickname;

  getSelectedCardComponent = (): RotatableCardSliderItem | undefined => this.faceOf(this.centredItem());

  /** Pass the `card` that was removed if the customer may have moved to another one since. */
  fadeOutSelectedCard = (onGone?: () => void, card = this.centredItem()) =>
    this.faceOf(card)?.fadeOutCard(onGone);

  copyPanNumberToClipboard = ({pan}: CardItem) => copyNumber(pan, 'card');
  copyIbanNumberToClipboard = (card: CardItem) => copyNumber(CardUtils.getIbanNumber(card), 'iban');
  copyDepositNumberToClipboard = ({depositNumber}: CardItem) => copyNumber(depositNumber, 'deposit');

  /** The same card may be in the list twice: as a saved one and as one of the customer's own. */
  protected override keyOf({pan, cif}: CardItem): string {
    return `${pan} ${cif ?? ''}`;
  }

  protected override isListOutdated(): boolean {
    const {length} = this.props.cardSliderItems;
    const isOutdated = !this.balanceUpdated || this.items.length === 0 || length !== this.givenCount;
    this.givenCount = length;
    return isOutdated;
  }

  protected override sortedItems(): CardItem[] {
    return CardUtils.sortCardItems(this.props.cardSliderItems);
  }

  protected override startPosition() {
    return this.props.currentSliderIndex;
  }

  protected override renderFace(card: CardItem) {
    const key = this.keyOf(card);
    return this.props.rotatable ? (
      <RotatableCardSliderItem
        key={key}
        ref={this.keepFace(card)}
        cardItem={{...card}}
        iban={CardUtils.getIbanNumber(card) ?? undefined}
        onCopyPanPress={() => this.copyPanNumberToClipboard(card)}
        onCopyIbanPress={() => this.copyIbanNumberToClipboard(card)}
        onCopyDepositPress={() => this.copyDepositNumberToClipboard(card)}
      />
    ) : (
      <CardSliderItem key={key} cardItem={{...card}} {...this.footerOf(card)} />
    );
  }
}
