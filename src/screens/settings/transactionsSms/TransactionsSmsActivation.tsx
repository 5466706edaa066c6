/*
 * Shows whether the customer has the SMS subscription, and makes the offer to those who do not.
 * One `Loadable` holds the state: a load reads and checks the answer of the bank, and `watch`
 * redraws the screen when the state changes. `render` then chooses between the offer, the
 * confirmation, the loader and the error. Mounting, returning to the screen and trying again after
 * an error start the same load. `onActivated` instead sets `isPremium` in the data already loaded,
 * which turns the offer into the confirmation.
 */
import {StyleSheet, View} from 'react-native';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {Loader} from '../../../components/basics/Loader';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../../core/BaseScreen';
import {Loadable} from '../../../core/Loadable';
import {i18n} from '../../../i18n/i18n';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {MessagingSubscription} from '../../../server/services/notifications';
import {eventEmitter} from '../../../store/eventEmitter';
import {currency, flag, moment, number, record, text, withDefault} from '../../../util/readers';
import {Activated} from './Activated';
import {SUBSCRIPTION} from './showRequestPreview';
import {SubscriptionOffer} from './SubscriptionOffer';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransactionsSmsActivation': undefined;
  }
}

/**
 * An answer without `isPremium` counts as one without the subscription, so it leads to the offer,
 * provided that it names a fee.
 */
const readSubscription = record<MessagingSubscription>(
  {isPremium: withDefault(flag, false)},
  {
    membershipExpirationDate: moment,
    contactMedias: record<{mediaAddress: string}>({mediaAddress: text}, {}),
    activateCommissionInfo: record<NonNullable<MessagingSubscription['activateCommissionInfo']>>(
      {amount: number, currency},
      {premiumActivationPeriod: text},
    ),
  },
);

/** The subscription to an SMS message for each transaction, which the bank charges for. */
export class TransactionsSmsActivation extends BaseScreen {
  private readonly subscription = new Loadable<MessagingSubscription>();

  override componentDidMount() {
    // Comes before the load, so that the changes of state which the load causes redraw the screen.
    this.subscription.watch(() => this.forceUpdate());
    void this.getContactInfo();
  }

  override componentWillUnmount() {
    // The counterpart of `watch`: once the screen is unmounted, `forceUpdate` must no longer be
    // called.
    this.subscription.forget();
  }

  override onReturn() {
    // Asks the bank again, since the data from before the customer left may be out of date.
    void this.getContactInfo();
  }

  override render() {
    const {data, error} = this.subscription.state;
    // Looks at the data alone, before any error: as long as the state holds data without the
    // subscription, the offer is what the customer sees.
    if (data && !data.isPremium)
      return (
        <SubscriptionOffer
          subscription={data}
          onActivated={() => this.subscription.change({data: {...data, isPremium: true}})}
          onLeave={() => this.navigationPop()}
        />
      );
    // The button appears only with an error. While loading, and with an active subscription, the
    // footer has no buttons.
    const close = {text: i18n('general.close'), onPress: () => this.navigationPop()};
    return (
      <ScreenView footerButtonsStyle="flat" footerButtons={error === undefined ? [] : [close]}>
        <View style={styles.middle}>{this.renderState(data, error)}</View>
      </ScreenView>
    );
  }

  private renderState(data: MessagingSubscription | undefined, error: unknown) {
    // Relies on `render`, which has already returned the offer for data without the subscription.
    // Data that gets here has `isPremium` set, so it needs no second check.
    if (data) return <Activated>{i18n('settingMenus.TransactionsSmsActivation.alreadyActivated')}</Activated>;
    // Neither data nor an error means that no load has finished yet.
    if (error === undefined) return <Loader loading />;
    return <ErrorMessage error={error} onTrayAgainPress={() => this.getContactInfo()} />;
  }

  private getContactInfo(): Promise<void> {
    // The checks belong inside this function, so that a faulty answer fails the load as a failed
    // request does, and never becomes data for `render`.
    return this.subscription.load(async () => {
      const {data} = await Services.getMessagingSubscriptionInfo();
      const subscription = requireAnswer(readSubscription(data.responseData));
      // Without the fee nobody can agree to it: treat the answer as faulty.
      if (!subscription.isPremium) requireAnswer(subscription.activateCommissionInfo);
      // Whoever was sent here after a lost answer sees now that it was made.
      else eventEmitter.emit('dismiss-notice', SUBSCRIPTION);
      // Reached only if the subscription is active or its fee is known, which is what the offer
      // needs to name a price.
      return subscription;
    });
  }
}

const styles = StyleSheet.create({middle: {flex: 1, justifyContent: 'center'}});
