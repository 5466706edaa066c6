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
import {OBSERVER_TOPICS} from '../../store/observer';
import {Colors} from '../../theme/Colors';

interface AccountManagementProps<Item> {
  /** Gets each list that is shown here, and each that a new nickname has changed. */
  onLoad: (items: Item[]) => void;
}

interface ItemSlider<Item> {
  setBalanceUpdated(updated: boolean): void;
  getSliderData(): Item[];
}

interface State<Item> {
  inView?: Item;
}

/** One kind of the customer's accounts: side by side, with what can be done with the one in view. */
export abstract class AccountManagement<Item extends object> extends BaseComponent<
  AccountManagementProps<Item>,
  State<Item>
> {
  override state: State<Item> = {};
  protected readonly accounts = new Loadable<Item[]>();
  private restarts = 0;

  abstract readonly slider: RefObject<ItemSlider<Item> | null>;
  /** What can be shown before the bank has answered. */
  protected abstract known(): Item[];
  /** `showPart` gets what is there while the rest is still to come. */
  protected abstract request(showPart: (part: Item[]) => void): Promise<Item[]>;
  protected abstract showsBalances(items: Item[]): boolean;
  /** Why something is missing from what is shown. */
  protected abstract failure(): Failure | undefined;
  /** With another key the slider is built anew, and begins with its first account. */
  protected abstract renderSlider(items: Item[], key: number): ReactElement;
  protected abstract renderDetails(item: Item): ReactElement;

  override componentDidMount() {
    this.accounts.watch(() => this.forceUpdate());
    this.subscribe([OBSERVER_TOPICS.BALANCE_LIST], () => {
      // The order stays as it is drawn by then.
      this.forceUpdate(() => this.slider.current?.setBalanceUpdated(true));
    });
    void this.reload();
  }

  override componentWillUnmount() {
    this.unsubscribe();
    this.accounts.forget();
  }

  /** Begins with the first account again, after one has come or gone, or their order has changed. */
  reload = async (): Promise<void> => {
    const known = this.known();
    this.restarts++;
    this.setState({inView: undefined});
    this.accounts.change({data: known.length > 0 ? known : undefined});
    const load = this.refresh();
    // At first, the screen around this one isn't there yet.
    await Promise.resolve();
    if (known.length > 0) this.props.onLoad(known);
    await load;
  };

  /** The customer keeps the place where they are. */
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
    // A slider that has become empty has nothing to report.
    this.forceUpdate(() => {
      if (this.slider.current?.getSliderData().length === 0) this.setState({inView: undefined});
    });
  };

  /** What failed for want of a session can be had when the customer has logged in again. */
  refreshAfterFailure = (): void => {
    if (this.accounts.state.loading) return;
    if (this.failure()) void this.refresh();
    else if (deposits.state.oldBalances) BalanceUtils.getDepositListLite();
  };

  override render() {
    const {data, loading} = this.accounts.state;
    const failure = loading ? undefined : this.failure();
    if (!data && !failure)
      return (
        <View style={SliderStyles.loadingContainer}>
          <Loader loading color="light" />
        </View>
      );
    if (failure && !data?.length) return <LoadFailure {...failure} onRetry={this.refresh} />;
    const {inView} = this.state;
    return (
      <>
        {this.renderSlider(data ?? [], this.restarts)}
        {(failure ?? inView) && (
          <View style={styles.panel}>
            {failure ? (
              <LoadFailure {...failure} isPartial onRetry={this.refresh} />
            ) : (
              this.showsBalances(data ?? []) && <OldBalances />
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
