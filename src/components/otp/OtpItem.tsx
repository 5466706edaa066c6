import {View} from 'react-native';
import type {OtpConfig, OtpType} from '../../domain/otp/profiles';
import {OtpTimer} from './OtpTimer';
import {OtpValue} from './OtpValue';
import {useOtp} from './useOtp';

interface OtpItemProps extends OtpConfig {
  otpType: OtpType;
  /** Gets the present code and each later one. */
  onOtpUpdate?: (code: string) => void;
  otpFontSize?: number;
}

/** The code of a profile over the time that it has left. */
export const OtpItem = ({otpType, onOtpUpdate, otpFontSize = 16, ...config}: OtpItemProps) => {
  const {code, secondsLeft} = useOtp(otpType, config, onOtpUpdate);
  return (
    <View>
      <OtpValue value={code} fontSize={otpFontSize} />
      <OtpTimer secondsLeft={secondsLeft} otpGenerationPeriod={config.otpGenerationPeriod} />
    </View>
  );
};
