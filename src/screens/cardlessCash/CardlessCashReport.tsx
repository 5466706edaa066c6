import {ScreenLoader} from '../../components/frame/ScreenLoader';
import {filterOf} from '../../components/lists/listFilter';
import {ListScreen} from '../../components/lists/ListScreen';
import {BaseScreen} from '../../core/BaseScreen';
import {carryOut} from '../../core/carryOut';
import type {ActionPlace} from '../../core/tellOutcome';
import {showSuccess} from '../../core/overlays/show';
import {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {CardlessCashReportItem} from '../../server/services/cardlessCash';
import {toRequest, type CashFilter} from './cashFilter';
import {CashOrderCard} from './CashOrderCard';
import {readOrders} from './readOrders';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CardlessCashReport': undefined;
  }
}

/** The cash that the customer has ordered. While an order is open, it can be cancelled and its code sent again. */
export class CardlessCashReport extends BaseScreen<object, {isActing: boolean}> {
  override state = {isActing: false};
  private readonly pages = new Pages<CardlessCashReportItem, CashFilter>({
    query: {},
    // The bank has no further pages.
    load: async filter => {
      const {data} = await Services.getCardlessCashReport(toRequest(filter));
      return {rows: requireAnswer(readOrders(data.infos)), hasMore: false};
    },
    keyOf: ({referenceId}) => referenceId || undefined,
  });
  /**
   * A new `ActionPlace` for each action: a shared one would block the other orders for two seconds after an unknown
   * outcome.
   */
  private readonly ask = (): ActionPlace => ({
    showLoading: () => this.setState({isActing: true}),
    hideLoading: () => this.setState({isActing: false}),
  });

  /** An order may have been paid out meanwhile. */
  override onShow() {
    this.pages.refresh();
  }

  override render() {
    return (
      <>
        <ListScreen
          pages={this.pages}
          renderRow={this.renderOrder}
          emptyText={`${i18n('cardlessCash.emptyList')}\n${i18n('general.onlyLastMonth')}`}
          onFilter={this.openFilter}
        />
        <ScreenLoader loading={this.state.isActing} />
      </>
    );
  }

  private readonly renderOrder = (order: CardlessCashReportItem) => (
    <CashOrderCard order={order} onCancel={this.cancelRequest} onSendAgain={this.resendRequestMessage} />
  );

  private readonly cancelRequest = (order: CardlessCashReportItem) =>
    carryOut(() => Services.cancelCardlessCash(order.referenceId), {
      texts: 'exceptions.cancellation',
      name: i18n('cardlessCash.cancelRequest'),
      place: this.ask(),
      about: `cancel ${order.referenceId}`,
      done: () => {
        showSuccess(i18n('general.success'), i18n('cardlessCash.cancelRequestSuccessMessage'));
        this.pages.search();
      },
      // What has become of it shows in the list.
      failed: () => this.pages.search(),
    });

  private readonly resendRequestMessage = ({referenceId}: CardlessCashReportItem) =>
    carryOut(() => Services.resendCardlessCashMessage(referenceId), {
      place: this.ask(),
      about: `message ${referenceId}`,
      done: () => showSuccess(i18n('general.success'), i18n('cardlessCash.resendMsgRequestSuccessMessage')),
    });

  private readonly openFilter = () => {
    this.navigateTo('kolva-mobileApp.CardlessCashReportFilter', {
      ...filterOf(this.pages),
      title: i18n('accountInfoScreen.listFilter'),
    });
  };
}
