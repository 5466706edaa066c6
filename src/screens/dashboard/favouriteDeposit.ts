import {Loadable} from '../../core/Loadable';
import {showError} from '../../core/overlays/show';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import {deposits} from '../../domain/accounts/CachedList';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {knownDeposits} from '../../domain/accounts/loadDeposits';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {Services} from '../../server/Services';
import {OBSERVER_TOPICS, subscribe, type Subscription} from '../../store/observer';
import {isRtl} from '../../store/screenInView';
import {text} from '../../util/readers';

const readFavourite = async (): Promise<string | undefined> => {
  try {
    return text((await Services.getDepositFavorite()).data.depositNumber);
  } catch {
    // The first deposit is shown, and the customer can choose another one.
    return undefined;
  }
};

/** The deposit that the customer has chosen to see here; null for one without deposits. */
export class FavouriteDeposit extends Loadable<DepositItem | null> {
  private balances?: Subscription;

  start(): void {
    this.balances = subscribe([OBSERVER_TOPICS.BALANCE_LIST], ({data}) => {
      const deposit = this.state.data;
      this.change({data: deposit && DepositUtils.updateDepositListWithNewBalanceList([deposit], data)[0]});
    });
    void this.read();
  }

  stop(): void {
    this.balances?.unsubscribe();
    this.balances = undefined;
    this.forget();
  }

  readonly tryAgain = (): Promise<void> => {
    deposits.expire();
    this.change({data: undefined});
    return this.read();
  };

  choose(deposit: DepositItem): void {
    this.change({data: deposit});
    Services.saveDepositFavorite({depositNumber: deposit.depositNumber}).catch(() => undefined);
  }

  private read(): Promise<void> {
    return this.load(() => this.find());
  }

  private async find(): Promise<DepositItem | null> {
    const {initialized, error} = deposits.state;
    const items = await knownDeposits();
    if (items.length === 0) return null;
    const favourite = await readFavourite();
    if (initialized && !error) await this.refreshBalances();
    // The list runs from left to right, whichever way the customer reads.
    const first = items.at(isRtl() ? -1 : 0);
    return items.find(({depositNumber}) => depositNumber === favourite) ?? first ?? null;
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
