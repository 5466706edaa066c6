import {useEffect, useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {makesCodesForCustomer} from '../../domain/otp/owner';
import type {OtpType} from '../../domain/otp/profiles';
import {sentCodes} from '../../server/sentCodes';
import {useObservable} from '../../store/Observable';
import {Loader} from '../basics/Loader';
import {InAppCode, type InAppCodeProps} from './InAppCode';

/** Whether this phone makes the customer's codes of this type; undefined until it is known. */
const useIsActive = (otpType: OtpType): boolean | undefined => {
  const [isActive, setIsActive] = useState<boolean>();
  useEffect(() => {
    void makesCodesForCustomer(otpType).then(setIsActive);
  }, [otpType]);
  return isActive;
};

interface CodeSourcesProps extends InAppCodeProps {
  /** True if a code from the generator on this phone is accepted here. */
  hasGenerator: boolean;
  /** Nobody knows whether that code is accepted: an SMS is offered beside it. */
  alwaysSms?: boolean;
  /** The button that requests the code by SMS; absent if that isn't possible. */
  sms: ReactNode;
}

/**
 * Shows above a field where its code can come from. If the generator on this phone makes such codes, an SMS is offered
 * only with `alwaysSms`, or after the bank has refused one: another phone may make them now.
 */
export const CodeSources = ({hasGenerator, alwaysSms = false, sms, ...inAppCode}: CodeSourcesProps) => {
  const isActive = useIsActive(inAppCode.otpType);
  const {areRefused} = useObservable(sentCodes);
  if (hasGenerator && isActive === undefined)
    return (
      <View style={styles.block}>
        <Loader loading width={60} height={44} />
      </View>
    );
  return (
    <View style={styles.block}>
      {(alwaysSms || areRefused || !(hasGenerator && isActive)) && sms}
      {hasGenerator && <InAppCode {...inAppCode} />}
    </View>
  );
};

const styles = StyleSheet.create({block: {alignItems: 'stretch'}});
