/*
 * Opens a session for the customer in the address, then offers three buttons, each leading to one
 * screen of the app with the title or props given here. The screen class passes itself to `Ways`,
 * because navigating is a method of the screen, while waiting for the session takes hooks, which a
 * class cannot use.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {ActionButtons} from '../../src/components/basics/ActionButtons';
import {BaseScreen} from '../../src/core/BaseScreen';
import {openSession} from './openSession';

const GIFT_CARD = {
  face: {amount: 2_000_000, currency: 'IRR', pan: '9097010000007770', cvv2: '412', expires: '2027-03-20'},
  code: {token: '48151623', tokenExpireDate: '2026-12-31'},
  receiverMobile: '09121234567',
  issuerName: 'سارا محمدی',
};

const Ways = ({screen}: {screen: BaseScreen}) => {
  const [isReady, setReady] = useState(false);
  // `void` makes the effect return undefined; React would take a returned promise for a cleanup
  // function. The buttons stay away until the session is open, so no screen can be entered without
  // it.
  useEffect(() => void openSession().then(() => setReady(true)), []);
  if (!isReady) return null;
  return (
    <View style={{padding: 15}}>
      <ActionButtons
        title="Cheque decision"
        onPress={() =>
          screen.navigateTo('kolva-mobileApp.PayChequeApproveOrDenyScreen', {
            title: 'Cheque decision',
            passProps: {sayadId: '5120440091001001'},
          })
        }
      />
      <ActionButtons
        title="Cheque status"
        onPress={() =>
          screen.navigateTo('kolva-mobileApp.PayChequeViewStatusScreen', {title: 'Cheque status'})
        }
      />
      <ActionButtons
        title="Bought gift card"
        onPress={() =>
          screen.navigateTo('kolva-mobileApp.PurchasedGiftCardReceiptScreen', {passProps: GIFT_CARD})
        }
      />
    </View>
  );
};

/** Leads to the screens of the app that none of its menus leads to yet. */
export class UnreachedScreen extends BaseScreen {
  override render() {
    return <Ways screen={this} />;
  }
}
