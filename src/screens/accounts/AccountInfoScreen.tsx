import {createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {AccountRow} from '../../components/accounts/AccountRow';
import {
  ACCOUNT_TABS,
  SearchUtils,
  type Account,
  type AccountTab,
  type SearchPlaces,
} from '../../components/accounts/SearchUtils';
import {CustomTab} from '../../components/CustomTab';
import {CustomText} from '../../components/CustomText';
import {Icon} from '../../components/Icon';
import {ScreenView} from '../../components/screenView/ScreenView';
import {SwitchButton} from '../../components/SwitchButton';
import {BaseScreen, type ScreenProps} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {CardManagement} from './CardManagement';
import {DepositManagement} from './DepositManagement';

interface Props {
  renderCardManagement?: boolean;
  renderDepositManagement?: boolean;
  /** The one to start on. */
  activeTab?: AccountTab;
}

const SEARCHED = ['pan', 'depositNumber', 'ownerName', 'nickname', 'title'];

const PullHint = () => (
  <View style={styles.hint}>
    <Icon icon={Icons.generalMedium.search} size={16} color={Colors.white} />
    <CustomText fontWeight="bold" style={styles.hintText}>
      {i18n('accountInfoScreen.searchHelp')}
    </CustomText>
  </View>
);

/** The customer's money: their cards and their deposits, or one of the two. */
export class AccountInfoScreen extends BaseScreen<Props, {tab: AccountTab}> {
  override state = {tab: this.props.activeTab ?? ACCOUNT_TABS.CARDS};
  private readonly frame = createRef<ScreenView<Account>>();
  private readonly pages = createRef<CustomTab>();
  private readonly cards = createRef<CardManagement>();
  private readonly deposits = createRef<DepositManagement>();
  private readonly places: SearchPlaces = {
    container: () => this.frame.current,
    cardSlider: () => this.cards.current?.slider.current,
    depositSlider: () => this.deposits.current?.slider.current,
  };
  private readonly search = new SearchUtils(this.state.tab, this.places);

  constructor(props: Props & ScreenProps) {
    super(props);
    const leave = this.onBackPress;
    this.onBackPress = () => {
      if (this.frame.current?.isSearchViewOpen()) this.frame.current.hideSearchView();
      else leave();
    };
  }

  override onShow() {
    this.cards.current?.reloadAfterFailure();
    this.deposits.current?.reloadAfterFailure();
  }

  override render() {
    const {renderCardManagement: hasCards, renderDepositManagement: hasDeposits} = this.props;
    const hasBoth = hasCards && hasDeposits;
    return (
      <ScreenView<Account>
        ref={this.frame}
        title={i18n(hasCards ? 'accountInfoScreen.cards' : 'accountInfoScreen.deposits')}
        topBarCenterView={hasBoth && this.renderSwitch()}
        topBarColor={Colors.transparent}
        topBarTextAndIconColor={Colors.white}
        topBarActionButtons={[
          {icon: Icons.generalMedium.search, tooltip: i18n('general.search'), onPress: this.openSearch},
        ]}
        backgroundColor={CustomerColors.depositAndCardsBackgroundColor}
        backgroundImage={Images.background.cardAndDeposit}
        backgroundImageOpacity={0.12}
        contentBackgroundColor={Colors.transparent}
        safeAreaTopColor={Colors.transparent}
        hasMargin={false}
        paddingHorizontal={0}
        pullable
        pullableView={<PullHint />}
        onPullDown={this.openSearch}
        hasSearchView
        searchViewPlaceholder={i18n('accountInfoScreen.enterNumberOrName')}
        searchHints={[]}
        searchList={[]}
        searchListSearchableKeys={SEARCHED}
        searchListRenderItem={account => <AccountRow account={account} places={this.places} />}
        onHintPress={this.search.onHintPress}
      >
        {hasBoth ? (
          <CustomTab ref={this.pages} showHeader={false} activeTab={this.state.tab}>
            {this.renderCards()}
            {this.renderDeposits()}
          </CustomTab>
        ) : hasCards ? (
          this.renderCards()
        ) : (
          this.renderDeposits()
        )}
      </ScreenView>
    );
  }

  private readonly renderCards = () => (
    <CardManagement ref={this.cards} onLoad={this.search.onCardListLoad} />
  );

  private readonly renderDeposits = () => (
    <DepositManagement ref={this.deposits} onLoad={this.search.onDepositListLoad} />
  );

  private renderSwitch() {
    return (
      <SwitchButton
        buttonTextList={[i18n('accountInfoScreen.cards'), i18n('accountInfoScreen.deposits')]}
        activeTab={this.state.tab}
        onValueChange={index => this.turnTo(index === 0 ? ACCOUNT_TABS.CARDS : ACCOUNT_TABS.DEPOSITS)}
        switchWidth={130}
        switchHeight={30}
        switchBorderRadius={5}
        switchSpeedChange={100}
        fontColor={Colors.textDark2}
        fontSize={12}
      />
    );
  }

  private readonly openSearch = () => this.frame.current?.showSearchView();

  private turnTo(tab: AccountTab) {
    this.setState({tab});
    this.search.prepare(tab);
    this.pages.current?.goToPage(tab);
  }
}

const styles = StyleSheet.create({
  hint: {flexDirection: 'row', alignItems: 'center', gap: 8},
  hintText: {fontSize: 12, color: Colors.white},
});
