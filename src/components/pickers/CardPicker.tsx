/*
 * Describes cards to `AccountPicker` in a single `kind` object: how they look, how they are loaded
 * and sorted, and how new balances reach them.
 */
import {cardSources, loadCards} from '../../domain/accounts/allCards';
import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {AccountPicker, type AccountKind, type AccountPickerProps} from './accountPicker/AccountPicker';

/**
 * Stands for "no card chosen": having `pan` too, it lets `pan` be read without asking first which
 * of the two it is.
 */
interface NoCard {
  pan: undefined;
}

/** Chooses one of the customer's cards; before login, one of those that are saved on the device. */
export class CardPicker extends AccountPicker<CardItem, NoCard, AccountPickerProps<CardItem | NoCard>> {
  /**
   * Set after the constructor of the base class has run, which therefore can't read it.
   */
  protected override readonly kind: AccountKind<CardItem, NoCard> = {
    title: 'transfer.card',
    look: {
      icon: Icons.homeButtons.card,
      background: Images.background.card,
      statusTexts: 'cardStatusTypes',
      goodStatus: 'OK',
    },
    field: {type: 'card'},
    nothing: {pan: undefined},
    // A failed `loadCards` rejects here too; nothing is caught.
    load: async () => CardUtils.sortCardItems((await loadCards(cardSources.USER)).data, true, false),
    retriesEmpty: true,
    takeBalances: CardUtils.updateCardListWithNewBalanceList,
  };
}
