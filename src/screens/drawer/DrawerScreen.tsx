import {ScrollView, StyleSheet, View} from 'react-native';
import {Loader} from '../../components/basics/Loader';
import {menuGlyph} from '../../components/frame/menu/menuGlyph';
import {SafeAreaViewContainer} from '../../components/frame/SafeAreaViewContainer';
import {BaseScreen, type ScreenProps} from '../../core/BaseScreen';
import {keyOfEntry, resolveMenuName} from '../../core/menus/menuTarget';
import {MenuUtils} from '../../core/MenuUtils';
import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {i18n} from '../../i18n/i18n';
import {Navigation} from '../../platform/navigation';
import type {LoginParams} from '../../server/LoginParams';
import {SessionManager} from '../../server/SessionManager';
import type {MenuItem} from '../../server/services/configuration';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {OBSERVER_TOPICS} from '../../store/topics';
import {CustomerColors} from '../../theme/CustomerColors';
import {hasLargeText} from '../../theme/forText';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {DrawerHeader} from './DrawerHeader';
import {DrawerRow} from './DrawerRow';

interface State {
  /** Absent until the home screen publishes `INITIAL_DRAWER`. */
  content?: {menus: MenuItem[]; customer: LoginParams};
  kartablUnreadCount: number;
}

const SETTINGS = 'kolva-mobileApp.SettingsAndConfigurations';
const WIDGET_STORE = 'kolva-mobileApp.WidgetStoreScreen';

const hasWidgetStore = (): boolean =>
  Boolean(GlobalStore.get(KEYS.URL_WIDGET_STORE)) &&
  PermissionUtils.userHasPermissions([Permissions.GENERATE_SSO_TOKEN]) &&
  Navigation.isRegistered(WIDGET_STORE);

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.DrawerScreen': undefined;
  }
}

/** Beside the home screen: what is needed less often, the settings and the logout. */
export class DrawerScreen extends BaseScreen<object, State> {
  override state: State = {kartablUnreadCount: 0};

  constructor(props: ScreenProps) {
    super(props);
    this.subscribe([OBSERVER_TOPICS.KARTABL_BADGE], ({data}) => this.setState({kartablUnreadCount: data}));
    this.subscribe([OBSERVER_TOPICS.INITIAL_DRAWER], this.initialize);
  }

  /** A renewed login may have brought other entries. */
  override onReturn() {
    this.initialize();
  }

  override render() {
    const {content} = this.state;
    return (
      <SafeAreaViewContainer
        // The header's picture goes on behind the clock. A header that scrolls would take its texts there, too.
        top={hasLargeText}
        topStyle={styles.drawer}
        bottomStyle={styles.drawer}
        containerStyle={styles.drawer}
      >
        {content ? (
          <>
            {!hasLargeText && this.renderHeader(content.customer)}
            <ScrollView bounces={false}>
              {/* It would leave too little room for the entries. */}
              {hasLargeText && this.renderHeader(content.customer)}
              {content.menus.map(this.renderMenu)}
            </ScrollView>
            {this.renderButtons()}
          </>
        ) : (
          <View style={styles.loader}>
            <Loader loading color="light" />
          </View>
        )}
      </SafeAreaViewContainer>
    );
  }

  private renderHeader(customer: LoginParams) {
    return <DrawerHeader customer={customer} onLogoutPress={this.logOut} />;
  }

  private readonly renderMenu = (item: MenuItem) => (
    <DrawerRow
      key={keyOfEntry(item)}
      text={resolveMenuName(item.title)}
      icon={menuGlyph(item.icon)}
      count={item.name === 'KartablListScreen' ? this.state.kartablUnreadCount : 0}
      onPress={() => MenuUtils.onMenuItemPress(this, item)}
    />
  );

  private renderButtons() {
    const title = i18n('drawer.setting');
    return (
      <View style={styles.buttons}>
        {hasWidgetStore() && (
          <DrawerRow
            text={i18n('drawer.widgetStore')}
            logo={Images.bottomTabs.zelvo.normal}
            onPress={() => this.navigateTo(WIDGET_STORE)}
          />
        )}
        {Navigation.isRegistered(SETTINGS) && (
          <DrawerRow
            text={title}
            icon={Icons.generalMedium.setting}
            onPress={() => this.navigateTo(SETTINGS, {title})}
          />
        )}
      </View>
    );
  }

  private readonly initialize = () => {
    const menus = MenuUtils.resolvePermittedMenuList(GlobalStore.get(KEYS.DRAWER_MENU_LIST) ?? []);
    this.setState({content: {menus, customer: SessionManager.getLoginParams() ?? {}}});
  };

  private readonly logOut = () => this.confirmLogout(() => this.setState({content: undefined}));
}

const styles = StyleSheet.create({
  drawer: {backgroundColor: CustomerColors.primary},
  loader: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  buttons: {paddingVertical: 10, borderTopWidth: 1, borderTopColor: '#ffffff33'},
});
