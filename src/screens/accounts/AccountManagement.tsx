import {type ReactElement, type RefObject} from 'react';
import {StyleSheet, View} from 'react-native';
import {LoadFailure, type Failure} from '../../components/accounts/LoadFailure';
import {OldBalances} from '../../components/accounts/OldBalances';
import {Loader} from '../../components/basics/Loader';
import {SliderStyles} from '../../components/accounts/slider/SliderStyles';
import {BaseComponent} from '../../core/BaseComponent';
import {Loadable} from '../../core/Loadable';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import {deposits} from '../../domain/accounts/CachedList';
import {onOutdated} from '../../domain/outdated';
import {OBSERVER_TOPICS} from '../../store/topics';
import {Colors} from '../../theme/Colors';

interface AccountManagementProps<Item> {
  /** Called with each list that is shown, and again when a nickname in it has changed. */
  onLoad: (items: Item[]) => void;
}

interface ItemSlider<Item> {
  setBalanceUpdated(updated: boolean): void;
  getSliderData(): Item[];
}

interface State<Item> {
  inView?: Item;
}

/** One kind of the customer's accounts, side by side in a slider, with the actions for the one in the middle. */
export abstract class AccountManagement<Item extends {depositNumber?: string}> extends BaseComponent<
  AccountManagementProps<Item>,
  State<Item>
> {
  override state: State<Item> = {};
  protected readonly accounts = new Loadable<Item[]>();
  private restarts = 0;
  private stopWatching?: () => void;

  abstract readonly slider: RefObject<ItemSlider<Item> | null>;
  /** The accounts that are already in memory, shown until the bank answers. */
  protected abstract known(): Item[];
  /** Calls `showPart` with the accounts that have arrived while others are still loading. */
  protected abstract request(showPart: (part: Item[]) => void): Promise<Item[]>;
  protected abstract showsBalances(items: Item[]): boolean;
  /** The error to show if some of the accounts couldn't be loaded. */
  protected abstract failure(): Failure | undefined;
  /** A new `key` builds the slider anew, and it starts at its first account. */
  protected abstract renderSlider(items: Item[], key: number): ReactElement;
  protected abstract renderDetails(item: Item): ReactElement;

  override componentDidMount() {
    this.accounts.watch(() => this.forceUpdate());
    this.subscribe([OBSERVER_TOPICS.BALANCE_LIST], () => {
      // Draw the new balances first: from then on the slider keeps its order.
      this.forceUpdate(() => this.slider.current?.setBalanceUpdated(true));
    });
    this.stopWatching = onOutdated(() => void this.refresh());
    void this.reload();
  }

  override componentWillUnmount() {
    this.stopWatching?.();
    this.unsubscribe();
    this.accounts.forget();
  }

  /** Starts at the first account again: call this after accounts were added, removed or sorted. */
  reload = async (): Promise<void> => {
    const known = this.known();
    this.restarts++;
    this.setState({inView: undefined});
    this.accounts.change({data: known.length > 0 ? known : undefined});
    const load = this.refresh();
    // On mount, wait until the parent screen is mounted as well: `onLoad` calls it.
    await Promise.resolve();
    if (known.length > 0) this.props.onLoad(known);
    await load;
  };

  /** Loads the list again without moving the slider. */
  refresh = async (): Promise<void> => {
    await this.accounts.load(async showPart => {
      const items = await this.request(part => {
        showPart(part);
        this.props.onLoad(part);
      });
      this.slider.current?.setBalanceUpdated(false);
      return items;
    });
    const {data, error} = this.accounts.state;
    if (data && error === undefined) this.props.onLoad(data);
    // An empty slider doesn't report that no account is in the middle: clear it here.
    this.forceUpdate(() => {
      if (this.slider.current?.getSliderData().length === 0) this.setState({inView: undefined});
    });
  };

  /** Call when the screen shows again: what failed because the session had ended may succeed after a new login. */
  refreshAfterFailure = (): void => {
    if (this.accounts.state.loading) return;
    if (this.accounts.state.error ?? this.failure()) void this.refresh();
    else if (deposits.state.oldBalances) BalanceUtils.getDepositListLite();
  };

  override render() {
    const {data, loading} = this.accounts.state;
    const failure = loading ? undefined : this.failure();
    const hasNone = !data?.length;
    // What has arrived so far, or before a failure, doesn't tell that there are none.
    if (hasNone && (loading || (!data && !failure)))
      return (
        <View style={SliderStyles.loadingContainer}>
          <Loader loading color="light" />
        </View>
      );
    if (failure && hasNone)
      return (
        <View style={SliderStyles.loadingContainer}>
          <LoadFailure {...failure} onRetry={this.refresh} />
        </View>
      );
    const {inView} = this.state;
    return (
      <>
        {this.renderSlider(data ?? [], this.restarts)}
        {(failure ?? inView) && (
          <View style={styles.panel}>
            {failure && <LoadFailure {...failure} isPartial onRetry={this.refresh} />}
            {this.showsBalances(data ?? []) && <OldBalances of={[inView]} />}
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
