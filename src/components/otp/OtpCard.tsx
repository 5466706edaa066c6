import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {OtpType} from '../../domain/otp/profiles';
import {isSelfActivationFeatureEnabled} from '../../domain/otp/settings';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {Typography} from '../../theme/Typography';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {isSmallScreen} from '../../util/ResponsiveUtils';
import {showActions, type ActionListItem} from '../overlays/ActionListModal';
import {askBefore} from '../overlays/askBefore';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';
import {OtpValue} from './OtpValue';

interface OtpCardProps {
  otpType: OtpType;
  title: string;
  code?: string;
  /** Says in place of the code that it is used. */
  usedText?: string;
  /** Shows how long the code is still valid. */
  timer: ReactNode;
  onPress: () => unknown;
  onCardsManagementPress: () => void;
  /** Called after the customer has confirmed the removal. */
  onDeactivate: () => unknown;
}

/** One activated kind of one-time password. A press copies its code. */
export const OtpCard = ({otpType, title, code, usedText, timer, onPress, ...actions}: OtpCardProps) => {
  const isOfCards = otpType === 'CARD_FIRST_PASSWORD' || otpType === 'CARD_SECOND_PASSWORD';
  const manageCards: ActionListItem = {
    text: i18n('otp.mainScreen.cardsManagement'),
    icon: Icons.generalMedium.edit,
    onPress: actions.onCardsManagementPress,
  };
  const deactivate: ActionListItem = {
    text: i18n('otp.mainScreen.deactivate'),
    icon: Icons.recycleBin,
    color: Colors.failedTextColor,
    onPress: () =>
      askBefore({
        picture: Images.modalImages.recycleBin,
        question: replaceNamedPlaceholders(i18n('otp.mainScreen.deactivateOtpConfirm'), {OTP_TITLE: title}),
        act: () => Promise.resolve(actions.onDeactivate()),
        unanswered: 'asksAgain',
      }),
  };
  return (
    <View style={styles.card}>
      <Touchable accessibilityLabel={[title, usedText ?? code].filter(Boolean).join(': ')} onPress={onPress}>
        <View style={styles.header}>
          <Icon
            icon={Icons.otpType[otpType] ?? Icons.otpType.DEFAULT}
            size={22}
            color={CustomerColors.primary}
          />
          <CustomText fontWeight="bold" style={[styles.title, {fontSize: isSmallScreen() ? 12 : 14}]}>
            {title}
          </CustomText>
        </View>
        <View style={styles.body}>
          <View style={styles.timer}>{timer}</View>
          {usedText ? (
            <CustomText style={styles.used}>{usedText}</CustomText>
          ) : (
            <OtpValue value={code} fontSize={25} />
          )}
          {Boolean(code) && <Icon icon={Icons.generalMedium.copy} size={20} color={Colors.textDark2} />}
        </View>
      </Touchable>
      <Touchable
        accessibilityLabel={i18n('general.more')}
        style={styles.more}
        onPress={() =>
          showActions(
            isOfCards && isSelfActivationFeatureEnabled() ? [manageCards, deactivate] : [deactivate],
          )
        }
      >
        <Icon icon={Icons.more} size={22} color={Colors.textDark2} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '85%',
    marginVertical: 8,
    paddingTop: 16,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.12)',
  },
  header: {flexDirection: 'row', alignItems: 'center', gap: 10},
  title: {flex: 1, lineHeight: 24, color: Colors.textDark},
  body: {flexDirection: 'row', alignItems: 'center', minHeight: 56, gap: 12},
  timer: {flex: 1},
  used: {...Typography.row, flex: 2, color: Colors.textDark},
  more: {alignSelf: 'flex-end', width: 48, height: 44, alignItems: 'flex-end', justifyContent: 'center'},
});
