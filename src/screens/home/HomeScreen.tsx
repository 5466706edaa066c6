import {createRef} from 'react';
import {Animated} from 'react-native';
import {MenuGrid} from '../../components/frame/menu/MenuGrid';
import {MainScreenView} from '../../components/frame/screenView/MainScreenView';
import {UpdateModal} from '../../components/update/UpdateModal';
import {BaseScreen, type ScreenProps} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import {MenuUtils} from '../../core/MenuUtils';
import {TAB_IDS} from '../../core/navigation/bottomTabs';
import type {AlertButton} from '../../core/overlays/alertOptions';
import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {onOutdated} from '../../domain/outdated';
import {UpdateUtils} from '../../core/update/UpdateUtils';
import {AccountUtils} from '../../domain/accounts/AccountUtils';
import {CustomerInformationManager} from '../../domain/notifications/CustomerInformationManager';
import {i18n} from '../../i18n/i18n';
import {Navigation} from '../../platform/navigation';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import type {MenuItem} from '../../server/services/configuration';
import {appThemeIsPro} from '../../store/build';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {OBSERVER_TOPICS, publish} from '../../store/topics';
import {Icons} from '../../theme/Icons';
import {excerptOf, isNewBankNote} from './bankNote';
import type {HomeMenu} from './favourites/Favourites';
import {ProMenu} from './favourites/ProMenu';
import {HomeBody} from './HomeBody';
import {HomeTopRow} from './HomeTopRow';
import {canOpenWidgets, hasWidgets, readWidgets, toMenuItem} from './widgetEntries';
import {loadUserTasks} from '../../domain/processes/userTasks';
import {number, text} from '../../util/readers';

interface Props {
  /** Somebody has just become a customer: this form opens their first deposit. */
  defineCustomerStarterFlowId?: string;
}

interface State {
  menu: HomeMenu;
  /** Steps of the bank's processes that wait for the customer. */
  taskCount: number;
  kartablUnreadCount: number;
}

const INBOX = 'kolva-mobileApp.InboxScreen';
const OTP_LOGIN = 'kolva-mobileApp.OtpLoginScreen';
const BANK_NOTE = 'kolva-mobileApp.BankNoteScreen';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.Home': Props;
  }
}

/** The main room of the bank: what the customer can do here, and what waits for them. */
export class HomeScreen extends BaseScreen<Props, State> {
  private readonly widgets = new Loadable<MenuItem[]>();
  override state: State = {menu: this.presentMenu(), taskCount: 0, kartablUnreadCount: 0};
  private readonly hasFavourites =
    appThemeIsPro() &&
    PermissionUtils.userHasPermissions([Permissions.GET_FAVORITE, Permissions.SAVE_AND_DELETE_FAVORITE]);
  private readonly scroll = new Animated.Value(0);
  private readonly updatePrompt = createRef<UpdateModal>();
  private readonly showOtp = GlobalStore.get(KEYS.INTERNAL_OTP_ENABLED) === true;
  private bankNote = '';
  /** The check for an app update, which runs once. It ends when the customer has read about the update. */
  private updateRead?: Promise<void>;
  private timers: ReturnType<typeof setTimeout>[] = [];
  private stopWatching?: () => void;

  constructor(props: Props & ScreenProps) {
    super(props);
    this.subscribe([OBSERVER_TOPICS.KARTABL_BADGE], ({data}) => this.setState({kartablUnreadCount: data}));
    if (!appThemeIsPro()) this.onBackPress = this.doubleBackToExit;
  }

  override componentDidMount() {
    this.timers = [setTimeout(() => publish([OBSERVER_TOPICS.INITIAL_DRAWER]), 1500)];
    // Home lies below all other screens as long as the customer is logged in.
    this.stopWatching = onOutdated(AccountUtils.renewDepositsAndCards);
    AccountUtils.loadDepositsAndCardsFromServer();
    CustomerInformationManager.rememberCustomer(SessionManager.getLoginParams() ?? {}).catch(() => undefined);
    const {defineCustomerStarterFlowId: flowId} = this.props;
    if (flowId) this.timers.push(setTimeout(() => this.openFirstDeposit(flowId), 1000));
  }

  override componentWillUnmount() {
    this.timers.forEach(clearTimeout);
    this.stopWatching?.();
    this.widgets.forget();
  }

  /** A renewed login may have brought another menu. */
  override onReturn() {
    this.updateMenu();
    super.onReturn();
  }

  override onShow() {
    GlobalStore.set({key: KEYS.CURRENT_TAB_ID, value: TAB_IDS.HOME});
    // The customer may have changed the calendar: draw the date again.
    this.forceUpdate();
    this.updateRead ??= this.checkUpdate();
    // The customer may have added one in the store.
    void this.addWidgetMenusToHomeMenus();
    void this.getUserTasks().then(() => this.getBankNote());
    void this.getActionableKartablCount();
  }

  override render() {
    const {menu, kartablUnreadCount} = this.state;
    return (
      <>
        <MainScreenView scroll={this.scroll}>
          {this.hasFavourites ? (
            <ProMenu
              menu={menu}
              scroll={this.scroll}
              topRow={this.renderHomeTopRow()}
              kartablUnreadCount={kartablUnreadCount}
              onItemPress={this.onMenuItemPress}
            />
          ) : (
            <HomeBody scroll={this.scroll} topRow={this.renderHomeTopRow()}>
              <MenuGrid
                items={menu.items}
                kartablUnreadCount={kartablUnreadCount}
                onItemPress={this.onMenuItemPress}
              />
            </HomeBody>
          )}
          {appThemeIsPro() && BaseScreen.renderBottomTabElevation()}
        </MainScreenView>
        <UpdateModal ref={this.updatePrompt} />
      </>
    );
  }

  private renderHomeTopRow() {
    const hasInbox =
      PermissionUtils.userHasPermissions([Permissions.GET_USER_TASKS]) && Navigation.isRegistered(INBOX);
    const hasOtp = this.showOtp && Navigation.isRegistered(OTP_LOGIN);
    return (
      <HomeTopRow
        customerName={SessionManager.getLoginParams()?.fullName}
        scroll={this.hasFavourites ? undefined : this.scroll}
        taskCount={this.state.taskCount}
        onDrawerPress={appThemeIsPro() ? undefined : () => this.setDrawerVisibility(true)}
        onOtpPress={hasOtp ? () => this.navigateToOtpLoginScreen() : undefined}
        onInboxPress={hasInbox ? () => this.navigateTo(INBOX, {title: '-'}) : undefined}
      />
    );
  }

  private readonly onMenuItemPress = (item: MenuItem) => MenuUtils.onMenuItemPress(this, item);

  private openFirstDeposit(flowId: string): void {
    const title = i18n('digitalSigning.inaugurateDeposit');
    this.navigateTo('kolva-mobileApp.BpmsScreen', {
      title,
      popGesture: false,
      passProps: {title, menuItem: {flowId}, isTask: false},
    });
  }

  /** If the widgets can't be loaded, the menu stays as it is. */
  private async addWidgetMenusToHomeMenus(): Promise<void> {
    if (!hasWidgets() || !canOpenWidgets()) return;
    await this.widgets.load(async () =>
      requireAnswer(readWidgets((await Services.getWidgetList()).data.widgets)).map(toMenuItem),
    );
    this.updateMenu();
  }

  /** The same menu stays as it is: a new list would end a drag. */
  private updateMenu(): void {
    const menu = this.presentMenu();
    if (JSON.stringify(menu) !== JSON.stringify(this.state.menu)) this.setState({menu});
  }

  private presentMenu(): HomeMenu {
    const entries = GlobalStore.get(KEYS.HOME_MENU_LIST) ?? [];
    const {data: widgets} = this.widgets.state;
    return {
      items: [...MenuUtils.resolvePermittedMenuList(entries), ...(widgets ?? [])],
      offered: hasWidgets() && !widgets ? undefined : [...entries, ...(widgets ?? [])],
    };
  }

  private async getUserTasks(): Promise<void> {
    const tasks = await loadUserTasks().catch(() => undefined);
    if (tasks) this.setState({taskCount: tasks.length});
  }

  /**
   * Asks on each return to the screen until the bank has a note. Shows it once the customer has read about an app
   * update and closed what lies above the screen, unless they have turned to another one meanwhile.
   */
  private async getBankNote(): Promise<void> {
    if (this.bankNote) return;
    const answer = await Services.getBankNote().catch(() => undefined);
    const note = text(answer?.data.note);
    if (!note) return;
    await this.updateRead;
    if (!(await Navigation.uncovered(this.currentComponentId)) || this.bankNote) return;
    this.bankNote = note;
    // A logout closes the prompt about the update too: don't show the note then.
    if (SessionManager.isLogin() && (await isNewBankNote(note))) this.announceBankNote(note);
  }

  private announceBankNote(note: string): void {
    const readMore: AlertButton = {
      text: i18n('bankNote.buttons.readMore'),
      style: 'primary',
      onPress: () => this.navigateTo(BANK_NOTE, {title: ''}),
    };
    const close: AlertButton = {text: i18n('bankNote.buttons.close')};
    const excerpt = excerptOf(note);
    const goesOn = excerpt !== note && Navigation.isRegistered(BANK_NOTE);
    this.showAlert({
      title: i18n('bankNote.alertTitle'),
      icon: Icons.speaker,
      message: excerpt,
      closeVisible: true,
      leadsOn: true,
      buttons: goesOn ? [readMore, close] : [close],
    });
  }

  private async getActionableKartablCount(): Promise<void> {
    const answer = await Services.getActionableKartabl({}).catch(() => undefined);
    if (answer) publish([OBSERVER_TOPICS.KARTABL_BADGE], number(answer.data.totalRecords) ?? 0);
  }

  private async checkUpdate(): Promise<void> {
    const update = await UpdateUtils.checkUpdate().catch(() => undefined);
    // The prompt for a compulsory update opens as soon as the bank demands it.
    if (!UpdateUtils.isValidUpdateObject(update) || update.forceUpdate) return;
    if (update.link) Navigation.setTabDot(TAB_IDS.PROFILE, true);
    await this.updatePrompt.current?.showUpdateModal(update);
  }
}
