import {useEffect, useEffectEvent, useState} from 'react';
import {followOtp, openOtpGenerator} from '../../domain/otp/generator';
import type {OtpConfig, OtpType} from '../../domain/otp/profiles';

/** The code of one profile as time goes on. Both stay absent while there is no code. */
export const useOtp = (
  otpType: OtpType,
  {otpGenerationPeriod, otpLength}: OtpConfig,
  onOtpUpdate?: (code: string) => void,
): {code?: string; secondsLeft?: number} => {
  const [code, setCode] = useState<string>();
  const [secondsLeft, setSecondsLeft] = useState<number>();
  const onCode = useEffectEvent((next: string) => {
    onOtpUpdate?.(next);
    setCode(next);
  });

  useEffect(() => {
    let isShown = true;
    let stop: (() => void) | undefined;
    openOtpGenerator(otpType, {otpGenerationPeriod, otpLength}).then(
      generator => {
        if (isShown) stop = followOtp(generator, {onCode: next => onCode(next), onSecond: setSecondsLeft});
      },
      () => undefined,
    );
    return () => {
      isShown = false;
      stop?.();
    };
  }, [otpType, otpGenerationPeriod, otpLength]);

  return {code, secondsLeft};
};
