import type {ReactNode, RefObject} from 'react';
import {StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {ScreenView} from '../frame/screenView/ScreenView';
import type {TopBarAction} from '../frame/screenView/TopBar';
import {accountSearch} from './accountSearch';
import type {Account, SearchPlaces, SearchUtils} from './SearchUtils';

const PullHint = () => (
  <View style={styles.hint}>
    <Icon icon={Icons.generalMedium.search} size={16} color={Colors.white} />
    <CustomText fontWeight="bold" style={styles.hintText}>
      {i18n('accountInfoScreen.searchHelp')}
    </CustomText>
  </View>
);

interface AccountsFrameProps {
  frame: RefObject<ScreenView<Account> | null>;
  search: SearchUtils;
  places: SearchPlaces;
  title: string;
  /** Takes the place of the title. */
  centerView?: ReactNode;
  actions: readonly TopBarAction[];
  children: ReactNode;
}

/** A screen of the customer's cards and deposits, which can be searched: by its button, or by pulling it down. */
export const AccountsFrame = ({
  frame,
  search,
  places,
  title,
  centerView,
  actions,
  children,
}: AccountsFrameProps) => (
  <ScreenView<Account>
    ref={frame}
    title={title}
    topBarCenterView={centerView}
    topBarColor={Colors.transparent}
    topBarTextAndIconColor={Colors.white}
    topBarActionButtons={actions}
    backgroundColor={CustomerColors.depositAndCardsBackgroundColor}
    backgroundImage={Images.background.cardAndDeposit}
    backgroundImageOpacity={0.12}
    contentBackgroundColor={Colors.transparent}
    safeAreaTopColor={Colors.transparent}
    hasMargin={false}
    paddingHorizontal={0}
    pullable
    pullableView={<PullHint />}
    onPullDown={() => frame.current?.showSearchView()}
    {...accountSearch(search, places)}
  >
    {children}
  </ScreenView>
);

const styles = StyleSheet.create({
  hint: {flexDirection: 'row', alignItems: 'center', gap: 8},
  hintText: {fontSize: 12, color: Colors.white},
});
