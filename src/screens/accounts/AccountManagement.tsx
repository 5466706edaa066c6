import {type ReactElement, type RefObject} from 'react';
import {StyleSheet, View} from 'react-native';
import {LoadFailure, type Failure} from '../../components/accounts/LoadFailure';
import {Loader} from '../../components/basics/Loader';
import {SliderStyles} from '../../components/accounts/slider/SliderStyles';
import {BaseComponent} from '../../core/BaseComponent';
import {LatestOnly} from '../../core/LatestOnly';
import {Loadable} from '../../core/Loadable';
import type {BalanceEntry} from '../../domain/accounts/balances';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import {OBSERVER_TOPICS} from '../../store/observer';
import {Colors} from '../../theme/Colors';
import {describeOldBalances} from './cardsAndDeposits';

interface AccountManagementProps<Item> {
  /** Gets each list that is shown here, and each that a new nickname has changed. */
  onLoad: (items: Item[]) => void;
}

interface State<Item> {
  inView?: Item;
  /** Why the balances on the screen may be old. */
  refreshError?: unknown;
}

/** One kind of the customer's accounts: side by side, with what can be done with the one in view. */
export abstract class AccountManagement<Item extends object> extends BaseComponent<
  AccountManagementProps<Item>,
  State<Item>
> {
  override state: State<Item> = {};
  protected readonly accounts = new Loadable<Item[]>();
  private readonly refreshes = new LatestOnly();
  private loads = 0;

  abstract readonly slider: RefObject<{setBalanceUpdated(updated: boolean): void} | null>;
  protected abstract request(): Promise<Item[]>;
  protected abstract takeBalances(items: Item[], balances: readonly BalanceEntry[]): void;
  protected abstract showsBalances(items: Item[]): boolean;
  /** Why something is missing from what is shown. */
  protected abstract failure(): Failure | undefined;
  /** With the key the slider is built anew for each load, and begins with its first account. */
  protected abstract renderSlider(items: Item[], key: number): ReactElement;
  protected abstract renderDetails(item: Item): ReactElement;

  override componentDidMount() {
    this.accounts.watch(() => this.forceUpdate());
    this.subscribe([OBSERVER_TOPICS.BALANCE_LIST], ({data}) => {
      this.refreshes.forget();
      this.takeBalances(this.accounts.state.data ?? [], data);
      // The customer keeps the place where they are.
      this.slider.current?.setBalanceUpdated(true);
      this.setState({refreshError: undefined});
    });
    void this.reload();
  }

  override componentWillUnmount() {
    this.unsubscribe();
    this.accounts.forget();
    this.refreshes.forget();
  }

  reload = async (): Promise<void> => {
    this.setState({inView: undefined});
    await this.accounts.load(async () => {
      const items = await this.request();
      this.loads++;
      return items;
    });
    const {data, error} = this.accounts.state;
    if (data && error === undefined) this.props.onLoad(data);
  };

  /** What failed for want of a session can be had when the customer has logged in again. */
  reloadAfterFailure = (): void => {
    if (this.accounts.state.loading) return;
    if (this.failure()) void this.reload();
    else if (this.state.refreshError !== undefined) this.refreshBalances();
  };

  protected readonly refreshBalances = (): void => {
    const isLatest = this.refreshes.ask();
    this.setState({refreshError: undefined});
    BalanceUtils.getDepositListLite(refreshError => isLatest() && this.setState({refreshError}));
  };

  override render() {
    const {data, loading} = this.accounts.state;
    const failure = this.failure();
    if (loading || (!data && !failure))
      return (
        <View style={SliderStyles.loadingContainer}>
          <Loader loading color="light" />
        </View>
      );
    if (failure && !data?.length) return <LoadFailure {...failure} onRetry={this.reload} />;
    const {inView, refreshError} = this.state;
    const isOld = !failure && refreshError !== undefined && this.showsBalances(data ?? []);
    return (
      <>
        {this.renderSlider(data ?? [], this.loads)}
        {(failure ?? inView) && (
          <View style={styles.panel}>
            {failure && <LoadFailure {...failure} isPartial onRetry={this.reload} />}
            {isOld && (
              <LoadFailure
                title={describeOldBalances()}
                error={refreshError}
                isPartial
                onRetry={this.refreshBalances}
              />
            )}
            {inView && this.renderDetails(inView)}
          </View>
        )}
      </>
    );
  }

  protected readonly view = (inView: Item) => this.setState({inView});
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopStartRadius: 25,
    borderTopEndRadius: 25,
    backgroundColor: Colors.white,
  },
});
