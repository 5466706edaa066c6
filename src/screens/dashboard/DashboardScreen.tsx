/*
 * Puts the deposit and loan widgets on one scrolling page and decides how long they live. Coming
 * into sight mounts them and going out of sight unmounts them, which makes them start anew the
 * next time. A widget can ask to be kept for one departure, and a pending password keeps them as
 * well. The two favourites belong to the screen, so they outlive the widgets that show them.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {TAB_IDS} from '../../core/navigation/bottomTabs';
import {isAwaitingPassword} from '../../server/afterPassword';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Spacing} from '../../theme/Spacing';
import {DepositWidget} from './DepositWidget';
import {FavouriteDeposit} from './favouriteDeposit';
import {FavouriteLoan} from './favouriteLoan';
import {LoansWidget} from './LoansWidget';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.Dashboard': undefined;
  }
}

/** The customer's money at a glance. Its widgets live while they are in sight, and load anew each time. */
export class DashboardScreen extends BaseScreen<object, {isInSight: boolean}> {
  /**
   * Starts as false, so no widget is mounted before the first onShow.
   */
  override state = {isInSight: false};
  /**
   * True means that the widgets go when the screen is hidden. A widget sets it to false just
   * before it opens a page from which the customer should come back to the same view.
   */
  private shouldUpdate = true;
  private readonly favouriteDeposit = new FavouriteDeposit();
  private readonly favouriteLoan = new FavouriteLoan();

  override onShow() {
    GlobalStore.set({key: KEYS.CURRENT_TAB_ID, value: TAB_IDS.DASHBOARD});
    // A request to stay holds for one departure only: without this reset, the widgets would never
    // be renewed after the first statement was opened.
    this.shouldUpdate = true;
    this.setState({isInSight: true});
  }

  /** The page that asks for the password goes again: after it everything is renewed in place. */
  override onHide() {
    // If the widgets stayed, `isInSight` is still true when the screen returns, and the setState
    // in onShow mounts nothing new.
    if (this.shouldUpdate && !isAwaitingPassword()) this.setState({isInSight: false});
  }

  override render() {
    return (
      <ScreenView
        topBarVisible={false}
        hasMargin={false}
        hasRadius={false}
        paddingHorizontal={0}
        contentBackgroundColor={Colors.screenBackgroundColor}
        backgroundColor={Colors.screenBackgroundColor}
        safeAreaTopColor={CustomerColors.primary}
        safeAreaBottomColor={Colors.screenBackgroundColor}
      >
        <ScrollView showsVerticalScrollIndicator={false} nestedScrollEnabled>
          {this.state.isInSight && (
            <View style={styles.widgets}>
              <DepositWidget
                favourite={this.favouriteDeposit}
                changeShouldUpdateStatus={this.changeShouldUpdateStatus}
              />
              <LoansWidget
                favourite={this.favouriteLoan}
                changeShouldUpdateStatus={this.changeShouldUpdateStatus}
              />
            </View>
          )}
        </ScrollView>
        {BaseScreen.renderBottomTabElevation()}
      </ScreenView>
    );
  }

  /**
   * An arrow field, so that the widgets can call it without the screen. It sets no state and
   * causes no render, as the flag is read only in onHide.
   */
  private readonly changeShouldUpdateStatus = (value = true) => {
    this.shouldUpdate = value;
  };
}

const styles = StyleSheet.create({widgets: {gap: Spacing.edge, paddingBottom: Spacing.groups}});
