import {numberOf} from '../../../components/accounts/describeAccount';
import type {Account, AccountTab} from '../../../components/accounts/SearchUtils';
import {SortableList} from '../../../components/lists/SortableList';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen, type ScreenProps} from '../../../core/BaseScreen';
import {UserHelpUtils} from '../../../core/UserHelpUtils';
import {i18n} from '../../../i18n/i18n';
import {USER_HELP_KEYS} from '../../../store/constants/app';
import {isRtl} from '../../../store/screenInView';
import {Constants} from '../../../theme/Constants';
import {Icons} from '../../../theme/Icons';
import {vibrate} from '../../../util/VibrationUtil';
import {isKept, keep} from './accountOrder';
import {SortRow, sortRowHeight} from './SortRow';

interface Props {
  /** As the slider has them. */
  data: readonly Account[];
  activeTab: AccountTab;
  /** Runs when a new order is in force. */
  onSubmit: () => unknown;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.SortDepositOrCards': Props;
  }
}

/** The customer puts their cards or deposits into an order of their own. */
export class SortAccountsScreen extends BaseScreen<Props> {
  /** From the first to the last, as they are shown everywhere. */
  private readonly accounts = isRtl() ? [...this.props.data].reverse() : this.props.data;
  /** Absent until something was dragged. */
  private sorted?: readonly Account[];

  constructor(props: Props & ScreenProps) {
    super(props);
    const close = this.onBackPress;
    this.onBackPress = () => {
      if (!this.hasChanged()) return close();
      this.showAlert({
        title: i18n('general.alert'),
        message: i18n('accountInfoScreen.sortUnsavedChangeMessage'),
        cancelable: true,
        buttons: [
          {text: i18n('general.yes'), style: 'success', onPress: this.save},
          {text: i18n('general.no'), onPress: close},
        ],
      });
    };
  }

  override onShow() {
    void this.showHelp(false);
  }

  override render() {
    const help = {icon: Icons.generalMedium.help, tooltip: i18n('general.help')};
    return (
      <ScreenView
        hasMargin={false}
        paddingHorizontal={0}
        topBarActionButtons={[{...help, onPress: () => this.showHelp(true)}]}
        footerButtonsStyle="flat"
        footerButtons={[
          {text: i18n('general.saveChanges'), icon: Icons.success, style: 'primary', onPress: this.save},
        ]}
      >
        <SortableList
          dataSource={this.accounts}
          renderItem={account => <SortRow account={account} />}
          keyExtractor={(account, position) => `${numberOf(account)} ${position}`}
          rowWidth={Constants.screenWidth}
          rowHeight={sortRowHeight()}
          onDragStart={() => vibrate(5)}
          onDataChange={accounts => (this.sorted = accounts)}
        />
      </ScreenView>
    );
  }

  private showHelp(forceShow: boolean): Promise<void> {
    const message = i18n('accountInfoScreen.sortHelpText');
    const key = USER_HELP_KEYS.HELP_SORT_CARDS_AND_DEPOSITS;
    return UserHelpUtils.showHelpInAlert({message, key, forceShow});
  }

  private hasChanged(): boolean {
    return this.sorted !== undefined && !isKept(this.props.activeTab, this.sorted);
  }

  private readonly save = (): void => {
    if (this.sorted && this.hasChanged()) {
      keep(this.props.activeTab, this.sorted);
      this.props.onSubmit();
    }
    this.navigationPop();
  };
}
