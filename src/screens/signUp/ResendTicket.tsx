/*
 * Counts down the seconds until another message may be requested and then frees the button. The
 * Wait object holds the running time and seconds is its displayed copy; putting a new Wait into
 * state starts the countdown over.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomButton} from '../../components/basics/CustomButton';
import {CustomButtonStyles} from '../../components/basics/CustomButtonStyles';
import {CustomText} from '../../components/basics/CustomText';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Typography} from '../../theme/Typography';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {Wait} from '../../util/Wait';

/** Seconds to wait for a message before another one can be requested. */
const PATIENCE = 40;

interface ResendTicketProps {
  /** Returns whether another message was sent. */
  onResend: () => Promise<boolean>;
}

export const ResendTicket = ({onResend}: ResendTicketProps) => {
  const [wait, setWait] = useState(() => new Wait(PATIENCE));
  const [seconds, setSeconds] = useState(PATIENCE);
  // Depends on the identity of wait: a new object clears the old timer and starts another. The
  // first count runs at once, so that after a resend the button doesn't stay enabled until the
  // first tick. Values below 0 are shown as 0.
  useEffect(() => {
    const count = () => setSeconds(Math.max(0, wait.secondsLeft()));
    count();
    const timer = setInterval(count, 1000);
    return () => clearInterval(timer);
  }, [wait]);

  // If no message was sent, the old wait stays and the button can be pressed again immediately.
  const resend = async () => {
    if (await onResend()) setWait(new Wait(PATIENCE));
  };
  // With 7 seconds left the counter reads 00:07. The minutes are fixed text, so PATIENCE has to
  // stay below 60.
  return (
    <View style={styles.row}>
      <CustomText style={styles.text}>
        {seconds > 0
          ? replaceNamedPlaceholders(i18n('login.sendTicketCounter'), {
              COUNTER: `00:${String(seconds).padStart(2, '0')}`,
            })
          : i18n('login.sendTicketAgain')}
      </CustomText>
      <CustomButton
        title={i18n('general.sendTicketAgain')}
        disable={seconds > 0}
        onPress={resend}
        backgroundStyles={[CustomButtonStyles.round, styles.button]}
        textStyles={{color: Colors.textDark2}}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12},
  text: {...Typography.row, flex: 1, color: Colors.textDark2},
  button: {width: '30%', margin: 0, backgroundColor: Colors.white, borderColor: Colors.buttonGrayBorder},
});
