import {StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {device} from '../../platform/device';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {CustomText} from '../basics/CustomText';

interface ProgressBarProps {
  isUpdating: boolean;
  /** From 0 to 1. */
  updatePercent: number;
}

/** The progress of the download; only drawn on Android. */
export const ProgressBar = ({isUpdating, updatePercent}: ProgressBarProps) => {
  if (!isUpdating || device.platformName !== 'android') return null;
  const percentage = Math.floor(updatePercent * 100);
  return (
    <View
      role="progressbar"
      aria-label={i18n('update.isUpdatingMessage')}
      aria-valuenow={percentage}
      style={styles.progress}
    >
      <View style={styles.bar}>
        <View style={[styles.filled, {width: `${percentage}%`}]} />
      </View>
      <CustomText style={styles.percentage}>{`${percentage}%`}</CustomText>
    </View>
  );
};

const styles = StyleSheet.create({
  progress: {alignItems: 'center'},
  bar: {width: 200, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: Colors.lightDivider},
  filled: {height: 4, borderRadius: 2, backgroundColor: CustomerColors.primary},
  percentage: {marginVertical: 4, fontSize: 12, color: Colors.textDark2},
});
