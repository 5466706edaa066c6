import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {getWorkingOtpConfig} from '../../domain/otp/generator';
import {isOwnerLoggedIn} from '../../domain/otp/owner';
import type {OtpConfig, OtpType} from '../../domain/otp/profiles';
import {isOwnerHere, onLeave} from '../../platform/presence';
import {SessionManager} from '../../server/SessionManager';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';
import {convertNumbersToEnglish} from '../../util/digits';
import {withoutUnseen} from '../../util/texts';
import {CustomText} from '../basics/CustomText';
import {Loader} from '../basics/Loader';
import {LinkButton} from '../basics/LinkButton';
import {OtpItem} from './OtpItem';
import {OtpUnlock} from './OtpUnlock';

export interface InAppCodeProps {
  otpType: OtpType;
  texts: {getCode: string; autoUpdate: string; notActive: string};
  /** What stands in the field. What the customer types there stays, such as a code from an SMS. */
  value: string;
  /** Gets the present code and each later one, and an empty text while that is used, or when the app is left. */
  onCode: (code: string) => void;
}

type Stage = 'closed' | 'checking' | 'locked' | 'open' | 'notActive';

/** Fills the field below with codes from the generator on this phone. */
export const InAppCode = ({otpType, texts, value, onCode}: InAppCodeProps) => {
  const [stage, setStage] = useState<Stage>('closed');
  const [config, setConfig] = useState<OtpConfig>();
  /** The code that the field got last. Undefined at first: whoever asks for a code wants it in place of what they typed. */
  const [given, setGiven] = useState<string>();
  /** The code in view although a newer one has come. */
  const [held, setHeld] = useState<string>();
  const typed = withoutUnseen(convertNumbersToEnglish(value));
  const isOfCode = !given || given.startsWith(typed);
  // Somebody else may come back: they would pay, or log in, with a code that stays in the field.
  const close = useEffectEvent(() => {
    if (stage !== 'open') return;
    setStage('closed');
    if (isOfCode) onCode('');
  });
  useEffect(() => {
    const listener = onLeave(close);
    return () => listener.remove();
  }, []);

  const give = (code: string) => {
    // Whoever is typing the code can finish: the bank takes it a little longer, but not the one half with the other.
    const isHalfTyped = Boolean(given && typed) && isOfCode && typed !== given;
    if (isHalfTyped && !held) return setHeld(given);
    setHeld(undefined);
    setGiven(code);
    if (given === undefined || typed === '' || typed === given) onCode(code);
  };
  const open = async (isUnlocked: boolean) => {
    setStage('checking');
    setGiven(undefined);
    setHeld(undefined);
    try {
      setConfig(await getWorkingOtpConfig(otpType));
      const isOwner = isUnlocked ? isOwnerHere() : await isOwnerLoggedIn(otpType);
      setStage(isOwner ? 'open' : 'locked');
    } catch {
      setStage('notActive');
    }
  };

  if (stage === 'notActive') return <CustomText style={styles.notActive}>{texts.notActive}</CustomText>;
  if (stage === 'checking') return <Loader loading width={60} height={44} />;
  if (stage === 'open' && config)
    return (
      <View style={styles.block}>
        {isOfCode ? (
          <CustomText style={styles.hint}>{texts.autoUpdate}</CustomText>
        ) : (
          <LinkButton icon={Icons.lock} title={texts.getCode} onPress={() => onCode(given)} />
        )}
        <View style={styles.code}>
          <OtpItem
            {...config}
            briefMode
            heldCode={held}
            otpType={otpType}
            otpFontSize={16}
            onOtpUpdate={give}
          />
        </View>
      </View>
    );
  return (
    <>
      {(stage === 'closed' || SessionManager.isLogin()) && (
        <LinkButton icon={Icons.lock} title={texts.getCode} onPress={() => open(false)} />
      )}
      {stage === 'locked' && (
        <OtpUnlock onUnlocked={() => void open(true)} onMissing={() => setStage('notActive')} />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  block: {alignItems: 'center', gap: 4, paddingVertical: 6},
  hint: {...Typography.row, textAlign: 'center', color: Colors.textDark2},
  code: {minWidth: 80, alignItems: 'center'},
  notActive: {
    ...Typography.row,
    paddingVertical: 6,
    textAlign: 'center',
    color: Colors.failedTextColor,
  },
});
