import type {SearchHint} from '../../core/overlays/modalOptions';
import type {CardItem} from '../../domain/accounts/CardItem';
import {isCardInUse} from '../../domain/accounts/cardOrder';
import {CardUtils} from '../../domain/accounts/CardUtils';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {i18n, textOfCode} from '../../i18n/i18n';
import type {SectionKey} from '../../i18n/keys';
import {isRtl} from '../../store/screenInView';

export const ACCOUNT_TABS = {CARDS: 0, DEPOSITS: 1} as const;
export type AccountTab = (typeof ACCOUNT_TABS)[keyof typeof ACCOUNT_TABS];

export type Account = CardItem | DepositItem;
export const isCard = (account: Account): account is CardItem => 'pan' in account && account.pan !== '';

/** The frame or sheet that holds the search overlay. */
interface SearchContainer {
  setSearchHints(hints: readonly SearchHint[]): void;
  setSearchList(list: readonly Account[]): void;
  hideSearchView(): void;
}

/** The slider that moves to an account found by the search. */
export interface AccountSlider<Item extends Account = Account> {
  getSliderData(): Item[];
  /** Converts an index of `getSliderData()` to a position for `snapToItem`. */
  resolveTrueIndex(entry: number): number;
  snapToItem(position: number): void;
}

export interface SearchPlaces {
  container: () => SearchContainer | null | undefined;
  cardSlider: () => AccountSlider<CardItem> | null | undefined;
  depositSlider: () => AccountSlider<DepositItem> | null | undefined;
}

const ALL = 'all';
const CARD_TYPES = ['DEBIT', 'CREDIT', 'BONUS'];
const DEPOSIT_GROUPS = [
  'PASANDAZ',
  'SHORT_ACCOUNT',
  'LONG_ACCOUNT',
  'JARI_ACCOUNT',
  'SPECIAL_SHORT_ACCOUNT',
  'SPECIAL_LONG_ACCOUNT',
  'EDARE_SHODE',
  'ANDOKHTE_ACCOUNT',
  'OTHERS',
];

const kindOf = (account: Account): string | undefined => (isCard(account) ? account.type : account.groupType);
const kindsOf = (accounts: readonly Account[]): ReadonlySet<string | undefined> =>
  new Set(accounts.map(kindOf));

/** Keeps the rows and chips of a search overlay in step with the sliders under it. */
export class SearchUtils {
  /** The kinds in the first list of each tab. They aren't updated, so that chips don't come and go during a search. */
  private readonly kinds: Partial<Record<AccountTab, ReadonlySet<string | undefined>>> = {};
  /** The chip that the customer has pressed. */
  private chosen = ALL;

  constructor(
    public activeTab: AccountTab,
    private readonly places: SearchPlaces,
  ) {}

  /** Call when the customer changes the tab. */
  prepare = (tab: AccountTab): void => {
    this.activeTab = tab;
    this.chosen = ALL;
    this.showHints();
    this.showList();
  };

  onCardListLoad = (cards: readonly CardItem[]): void => {
    this.kinds[ACCOUNT_TABS.CARDS] ??= kindsOf(cards.filter(isCardInUse));
    this.take(ACCOUNT_TABS.CARDS, CardUtils.sortCardItems(cards, true));
  };

  onDepositListLoad = (deposits: readonly DepositItem[]): void => {
    this.kinds[ACCOUNT_TABS.DEPOSITS] ??= kindsOf(deposits);
    this.take(ACCOUNT_TABS.DEPOSITS, DepositUtils.sortDepositItems(deposits, true));
  };

  onHintPress = (name: string): void => {
    this.chosen = name;
    this.showList();
  };

  private take(tab: AccountTab, accounts: readonly Account[]): void {
    if (tab !== this.activeTab) return;
    this.showHints();
    this.showList(accounts);
  }

  private showHints(): void {
    const isCards = this.activeTab === ACCOUNT_TABS.CARDS;
    const [names, section]: [string[], SectionKey] = isCards
      ? [CARD_TYPES, 'cardType']
      : [DEPOSIT_GROUPS, 'depositGroupTypes'];
    const kinds = this.kinds[this.activeTab];
    const hints = [
      ...(kinds ? [{name: ALL, title: i18n('general.all')}] : []),
      ...names.filter(name => kinds?.has(name)).map(name => ({name, title: textOfCode(section, name)})),
    ];
    this.places
      .container()
      ?.setSearchHints(hints.map(hint => ({...hint, active: hint.name === this.chosen})));
  }

  private showList(accounts: readonly Account[] = this.sliderData()): void {
    const {chosen} = this;
    const rows = chosen === ALL ? accounts : accounts.filter(account => kindOf(account) === chosen);
    this.places.container()?.setSearchList(rows);
  }

  /** Starts with the account that the slider shows first. */
  private sliderData(): readonly Account[] {
    const {cardSlider, depositSlider} = this.places;
    const slider = this.activeTab === ACCOUNT_TABS.CARDS ? cardSlider() : depositSlider();
    const accounts = slider?.getSliderData() ?? [];
    return isRtl() ? [...accounts].reverse() : accounts;
  }
}
