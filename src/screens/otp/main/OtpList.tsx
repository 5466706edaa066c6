import {useEffect, useState} from 'react';
import {Animated, FlatList, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {OtpItem} from '../../../components/otp/OtpItem';
import type {OtpConfig, OtpType} from '../../../domain/otp/profiles';
import {i18n} from '../../../i18n/i18n';
import {useNativeDriver} from '../../../platform/animation';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {isSmallScreen} from '../../../util/ResponsiveUtils';

export interface OtpListEntry extends OtpConfig {
  /** New at each reading, so that the row starts again with the present secret. */
  id: string;
  otpType: OtpType;
  otpTitle: string;
}

interface OtpListProps {
  data: readonly OtpListEntry[];
  onDeactivateOtp: (title: string, otpType: OtpType) => unknown;
  onCardsManagementPress: (otpType: OtpType) => void;
}

/** Lists the activated passwords with their codes. */
export const OtpList = ({data, ...actions}: OtpListProps) => (
  <FlatList
    data={data}
    keyExtractor={({id}) => id}
    renderItem={({item}) => <OtpItem {...item} {...actions} />}
    contentContainerStyle={styles.list}
  />
);

/** A ring that spreads from the button again and again, to invite a press. */
const Ring = ({size}: {size: number}) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const pulse = Animated.loop(Animated.timing(progress, {toValue: 1, duration: 1800, useNativeDriver}));
    pulse.start();
    return () => pulse.stop();
  }, [progress]);
  const scale = progress.interpolate({inputRange: [0, 1], outputRange: [1, 1.4]});
  const opacity = progress.interpolate({inputRange: [0, 1], outputRange: [0.5, 0]});
  const shape = {width: size, height: size, borderRadius: size / 2};
  return <Animated.View style={[styles.ring, shape, {opacity, transform: [{scale}]}]} />;
};

/** Shown instead of the list before anything is activated. */
export const NothingActivated = ({onPress}: {onPress: () => void}) => {
  const size = isSmallScreen() ? 90 : 120;
  return (
    <View style={styles.empty}>
      <View>
        <Ring size={size} />
        <Touchable
          accessibilityLabel={i18n('otp.mainScreen.activateNewOtp')}
          style={[styles.add, {width: size, height: size, borderRadius: size / 2}]}
          onPress={onPress}
        >
          <Icon icon={Icons.generalMedium.plus} size={size / 2} color={Colors.white} />
        </Touchable>
      </View>
      <View style={styles.hint}>
        <Icon icon={Icons.infoBorder} size={18} color={Colors.textDark2} />
        <CustomText style={styles.hintText}>{i18n('otp.mainScreen.activationDescription')}</CustomText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  list: {paddingVertical: Spacing.cards},
  empty: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.wide},
  ring: {position: 'absolute', backgroundColor: CustomerColors.otpAddButtonColor},
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CustomerColors.otpAddButtonColor,
  },
  hint: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, paddingHorizontal: Spacing.edge},
  hintText: {...Typography.text, flexShrink: 1, color: Colors.textDark2},
});
