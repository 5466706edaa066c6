/*
 * Lists the settings with the app's version below them and opens the screen of the one pressed.
 * The items are asked for at each drawing, so a redraw on show is enough to bring them up to date.
 * Both themes share the list and differ in the frame around it.
 */
import configuration from 'build/configuration';
import {ScrollView, StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {MainScreenView} from '../../components/frame/screenView/MainScreenView';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {TAB_IDS} from '../../core/navigation/bottomTabs';
import {i18n} from '../../i18n/i18n';
import {SessionManager} from '../../server/SessionManager';
import {appThemeIsPro} from '../../store/build';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {Colors} from '../../theme/Colors';
import {ProfileHeader} from './ProfileHeader';
import {getSettingItems, screenTitleOf, type SettingItem} from './settingItems';
import {SettingRow} from './SettingRow';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.SettingsAndConfigurations': undefined;
  }
}

/** The list of settings. In the "pro" theme it is a tab that also shows who is logged in. */
export class SettingsAndConfigurations extends BaseScreen {
  /**
   * Taken once, when the screen is created. Without login parameters the header still gets an
   * object to read from.
   */
  private readonly customer = SessionManager.getLoginParams() ?? {};

  override onShow() {
    // Marks the profile tab as the current one in either theme, before the redraw.
    GlobalStore.set({key: KEYS.CURRENT_TAB_ID, value: TAB_IDS.PROFILE});
    // Draws the list again: an update may have been announced, or the calendar changed.
    this.forceUpdate();
  }

  override render() {
    // Outside the "pro" theme there is no header, and so no logout button on this screen.
    if (!appThemeIsPro()) return <ScreenView paddingHorizontal={0}>{this.renderList()}</ScreenView>;
    return (
      <MainScreenView>
        <ProfileHeader customer={this.customer} onLogoutPress={() => this.confirmLogout()} />
        {this.renderList()}
        {BaseScreen.renderBottomTabElevation()}
      </MainScreenView>
    );
  }

  /**
   * The screen name is the key of a row, so two items must not lead to the same screen.
   */
  private renderList() {
    return (
      <ScrollView>
        {getSettingItems().map(item => (
          <SettingRow key={item.screenName} item={item} onPress={this.onSettingItemPress} />
        ))}
        <CustomText style={styles.version}>
          {`${i18n('general.appVersion')} ${configuration.APP_VERSION_NAME}`}
        </CustomText>
      </ScrollView>
    );
  }

  /**
   * An arrow function in a field keeps its "this" when it is handed to the rows as a callback.
   */
  private readonly onSettingItemPress = (item: SettingItem) =>
    this.navigateToMenuScreen(item.screenName, {title: screenTitleOf(item)});
}

const styles = StyleSheet.create({
  version: {paddingVertical: 20, fontSize: 12, textAlign: 'center', color: Colors.textDarkLight},
});
