import {useEffect, useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {makesCodesForCustomer} from '../../domain/otp/owner';
import type {OtpType} from '../../domain/otp/profiles';
import {Loader} from '../basics/Loader';
import {InAppCode, type InAppCodeProps} from './InAppCode';

/** Whether this device makes the customer's codes of the type; unknown for a moment. */
const useIsActive = (otpType: OtpType): boolean | undefined => {
  const [isActive, setIsActive] = useState<boolean>();
  useEffect(() => {
    void makesCodesForCustomer(otpType).then(setIsActive);
  }, [otpType]);
  return isActive;
};

interface CodeSourcesProps extends InAppCodeProps {
  /** The generator on this device may be used here. */
  hasGenerator: boolean;
  /** Asks for the code by SMS; absent where that isn't possible. */
  sms: ReactNode;
}

/** Where the code of the field below may come from. Whoever has a generator that works doesn't need an SMS. */
export const CodeSources = ({hasGenerator, sms, ...inAppCode}: CodeSourcesProps) => {
  const isActive = useIsActive(inAppCode.otpType);
  if (hasGenerator && isActive === undefined)
    return (
      <View style={styles.block}>
        <Loader loading width={60} height={44} />
      </View>
    );
  return (
    <View style={styles.block}>
      {!(hasGenerator && isActive) && sms}
      {hasGenerator && <InAppCode {...inAppCode} />}
    </View>
  );
};

const styles = StyleSheet.create({block: {alignItems: 'stretch'}});
