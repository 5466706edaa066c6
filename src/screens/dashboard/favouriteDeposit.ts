import {Loadable} from '../../core/Loadable';
import {showError} from '../../core/overlays/show';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import {deposits, isKnown} from '../../domain/accounts/CachedList';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {knownDeposits} from '../../domain/accounts/loadDeposits';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {Services} from '../../server/Services';
import {OBSERVER_TOPICS, subscribe, type Subscription} from '../../store/observer';
import {isRtl} from '../../store/screenInView';
import {text} from '../../util/readers';

/** So long the customer waits for the bank to say which deposit it is, in milliseconds. */
const PATIENCE = 1000;

/** Nothing when the bank doesn't say: a deposit is shown, and the customer can choose another one. */
const readFavourite = (): Promise<string | undefined> =>
  Promise.race([
    Services.getDepositFavorite().then(
      ({data}) => text(data.depositNumber),
      () => undefined,
    ),
    new Promise<undefined>(resolve => setTimeout(resolve, PATIENCE)),
  ]);

/** The deposit that the customer has chosen to see here; null for one without deposits. */
export class FavouriteDeposit extends Loadable<DepositItem | null> {
  private balances?: Subscription;

  /** What was shown last is there at once. */
  start(): void {
    this.balances = subscribe([OBSERVER_TOPICS.BALANCE_LIST], () => this.change({}));
    void this.load(() => this.find());
  }

  stop(): void {
    this.balances?.unsubscribe();
    this.balances = undefined;
    this.forget();
  }

  readonly tryAgain = (): Promise<void> => {
    deposits.expire();
    this.change({data: undefined});
    return this.load(() => this.find());
  };

  choose(deposit: DepositItem): void {
    // The bank may still be saying which one it was.
    this.forget();
    this.change({data: deposit});
    Services.saveDepositFavorite({depositNumber: deposit.depositNumber}).catch(() => undefined);
  }

  private async find(): Promise<DepositItem | null> {
    if (isKnown(deposits.state)) void this.refreshBalances();
    const items = await knownDeposits();
    if (items.length === 0) return null;
    const favourite = (await readFavourite()) ?? this.state.data?.depositNumber;
    // The list runs from left to right, whichever way the customer reads.
    const first = items.at(isRtl() ? -1 : 0);
    return DepositUtils.getDepositObjectByDepositNumber(favourite) ?? first ?? null;
  }

  /** Without fresh balances the last ones are shown, and the customer knows. */
  private async refreshBalances(): Promise<void> {
    try {
      await BalanceUtils.refreshBalances();
    } catch (error) {
      if (this.balances) showError(ExceptionMessageResolver.getMessage(error));
    }
  }
}
