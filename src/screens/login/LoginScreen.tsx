import configuration from 'build/configuration';
import {AppConfiguration} from '../../core/AppConfiguration';
import {BaseScreen} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import type {MenuItem} from '../../server/services/configuration';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {LOGIN_TEMPLATES} from '../../store/constants/login';
import {GlobalStore} from '../../store/GlobalStore';
import {LoginTemplate1} from './page/LoginTemplate1';
import {LoginTemplate2} from './page/LoginTemplate2';

const TEMPLATES = {
  [LOGIN_TEMPLATES.loginTemplate1]: LoginTemplate1,
  [LOGIN_TEMPLATES.loginTemplate2]: LoginTemplate2,
};
const Template = TEMPLATES[configuration.LOGIN_TEMPLATE as keyof typeof TEMPLATES];

/** The menus of the last start; what they hold depends on the permissions of that start. */
const cachedMenus = (): MenuItem[] | undefined =>
  (GlobalStore.get(KEYS.PERMISSIONS) && GlobalStore.get(KEYS.LOGIN_MENU_LIST)) || undefined;

/** The door of the bank: what everybody may use, and the login. */
export class LoginScreen extends BaseScreen {
  private readonly menus = new Loadable<MenuItem[]>(() => this.forceUpdate());

  override componentDidMount() {
    this.menus.data = cachedMenus();
    void this.connectToTheInternet();
  }

  override componentWillUnmount() {
    this.menus.forget();
  }

  override onShow() {
    GlobalStore.set({key: KEYS.CURRENT_TAB_ID, value: 'login'});
  }

  override render() {
    return (
      <Template menus={this.menus} onTryAgain={this.connectToTheInternet}>
        {null}
      </Template>
    );
  }

  readonly connectToTheInternet = (): Promise<void> =>
    this.menus.load(async () => {
      await AppConfiguration.initServerConfigsAndPermissions();
      return GlobalStore.get(KEYS.LOGIN_MENU_LIST) ?? [];
    });
}
