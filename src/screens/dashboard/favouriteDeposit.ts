import {Loadable} from '../../core/Loadable';
import {outcomeOf, tellOutcome} from '../../core/tellOutcome';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import {deposits, isKnown} from '../../domain/accounts/CachedList';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {knownDeposits} from '../../domain/accounts/loadDeposits';
import {onOutdated} from '../../domain/outdated';
import {Services} from '../../server/Services';
import {OBSERVER_TOPICS, subscribe, type Subscription} from '../../store/topics';
import {isRtl} from '../../store/screenInView';
import {text} from '../../util/readers';
import {UnsavedChoice} from './UnsavedChoice';

/** If the bank hasn't told the chosen deposit after this time, the first one is shown meanwhile. In milliseconds. */
const PATIENCE = 1000;

/** The deposit that the customer has chosen to see here; null for one without deposits. */
export class FavouriteDeposit extends Loadable<DepositItem | null> {
  private balances?: Subscription;
  private stopWatching?: () => void;
  /** The number of the chosen deposit, once the bank or the customer has told it. */
  private chosen?: string;
  private readonly choice = new UnsavedChoice(depositNumber => Services.saveDepositFavorite({depositNumber}));

  /** The deposit that was shown last stays visible while this loads. */
  start(): void {
    this.balances = subscribe([OBSERVER_TOPICS.BALANCE_LIST], () => this.change({}));
    if (isKnown(deposits.state)) void this.refreshBalances();
    // The home screen, which lies below, has the balances renewed.
    this.stopWatching = onOutdated(() => void this.ask());
    void this.ask();
  }

  stop(): void {
    this.balances?.unsubscribe();
    this.balances = undefined;
    this.stopWatching?.();
    this.forget();
  }

  readonly tryAgain = (): Promise<void> => {
    deposits.expire();
    this.change({data: undefined});
    return this.ask();
  };

  choose(deposit: DepositItem): void {
    // A request for the chosen deposit may still be running: ignore its answer.
    this.forget();
    this.chosen = deposit.depositNumber;
    this.change({data: deposit});
    this.choice.save(deposit.depositNumber);
  }

  private ask(): Promise<void> {
    return this.load(showPart => this.find(showPart));
  }

  private async find(showMeanwhile: (deposit: DepositItem) => void): Promise<DepositItem | null> {
    const items = await knownDeposits();
    // For a customer who reads from right to left, the last deposit of the list comes first.
    const first = items.at(isRtl() ? -1 : 0);
    if (!first) return null;
    if (!this.choice.resume()) {
      const patience = setTimeout(() => !this.state.data && showMeanwhile(first), PATIENCE);
      await this.askForFavourite();
      clearTimeout(patience);
    }
    return DepositUtils.getDepositObjectByDepositNumber(this.chosen) ?? first;
  }

  /** If this fails, a deposit is shown all the same, and the customer can choose another. */
  private async askForFavourite(): Promise<void> {
    const {chosen} = this;
    const favourite = await Services.getDepositFavorite().then(
      ({data}) => text(data.depositNumber),
      () => undefined,
    );
    // Unless the customer has chosen another one meanwhile.
    if (favourite && this.chosen === chosen) this.chosen = favourite;
  }

  /** If this fails, the old balances stay and an error is shown. */
  private async refreshBalances(): Promise<void> {
    try {
      await BalanceUtils.refreshBalances();
    } catch (error) {
      if (this.balances) tellOutcome(outcomeOf(error));
    }
  }
}
