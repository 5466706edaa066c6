import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {CountDownTimer} from '../../../components/basics/CountDownTimer';
import {CustomButton} from '../../../components/basics/CustomButton';
import {CustomButtonStyles as looks} from '../../../components/basics/CustomButtonStyles';
import {CustomText} from '../../../components/basics/CustomText';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {showError} from '../../../core/overlays/show';
import {useInquiry} from '../../../core/useInquiry';
import {getActivationCodes} from '../../../domain/otp/activationCodes';
import {i18n} from '../../../i18n/i18n';
import {followLinks} from '../../../platform/links';
import {ServiceError} from '../../../server/ServiceError';
import {eventEmitter} from '../../../store/eventEmitter';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {replacePlaceholders} from '../../../util/placeholders';
import {PinEntry} from '../lock/PinEntry';
import {activate, describeFailure} from './activate';
import type {OtpQrContent} from './qrContent';
import {readCodeOfLink} from './readCodeOfLink';
import {requestToken} from './requestToken';

const SECONDS_BETWEEN_CODES = 60;
/** These notices say what to do next, so they stay longer. */
const READING_TIME = {timeout: 10_000};

const startCountDown = (timer: CountDownTimer | null) => timer?.start();

interface ResendProps {
  isByLink: boolean;
  mayAskAgain: boolean;
  onWaited: () => void;
  onPress: () => void;
}

/** A customer who is logged in can have another code sent, after a while. */
const Resend = ({isByLink, mayAskAgain, onWaited, onPress}: ResendProps) => {
  const text = i18n(
    `otp.verificationCodeEntryScreen.${isByLink ? 'link' : 'code'}NotReceivedWithSelfActivation`,
  );
  const next = i18n(`otp.verificationCodeEntryScreen.${mayAskAgain ? 'pressSendAgain' : 'pleaseWait'}`);
  return (
    <View style={styles.resend}>
      <CustomText style={styles.help}>{replacePlaceholders(text, next)}</CustomText>
      {mayAskAgain ? (
        <CustomButton
          title={i18n('otp.verificationCodeEntryScreen.sendAgain')}
          backgroundStyles={[looks.secondary, styles.again]}
          textStyles={looks.textSecondary}
          onPress={onPress}
        />
      ) : (
        <CountDownTimer
          ref={startCountDown}
          seconds={SECONDS_BETWEEN_CODES}
          fontSize={16}
          fontColor={Colors.white}
          onFinish={onWaited}
        />
      )}
    </View>
  );
};

interface VerificationProps {
  qrContent: OtpQrContent;
  /** The customer is logged in, and can have another code sent. */
  selfActivation: boolean;
  /** Returns to the list of codes, after the activation or when another QR code is needed. */
  onEnd: () => void;
}

/** Asks for the code that the bank has sent to the customer's phone, and activates the generator with it. */
export const Verification = ({qrContent, selfActivation, onEnd}: VerificationProps) => {
  const [content, setContent] = useState(qrContent);
  const [isActivating, setActivating] = useState(false);
  const [mayAskAgain, setMayAskAgain] = useState(false);
  /** A ref, since state changes too late: a link pressed twice arrives twice, and its code works only once. */
  const isSent = useRef(false);
  const {ask} = useInquiry('here');
  const isByLink = getActivationCodes().ticketMethod === 'LINK';

  const submit = async (code: string): Promise<boolean> => {
    isSent.current = true;
    setActivating(true);
    try {
      await activate(content, code);
    } catch (error) {
      isSent.current = false;
      setActivating(false);
      showError(i18n('general.error'), describeFailure(error, selfActivation), READING_TIME);
      if (selfActivation) setMayAskAgain(true);
      // Until the bank has used it up, the QR code holds: it may have cost a way to the branch.
      else if (error instanceof ServiceError && error.isOutcomeUnknown) onEnd();
      return false;
    }
    onEnd();
    return true;
  };

  const takeLink = (link: string) => {
    if (isSent.current) return;
    const code = readCodeOfLink(link);
    if (!code) return showError(i18n('general.error'), i18n('exceptions.validation'), READING_TIME);
    // Remove the notice about an earlier faulty link.
    eventEmitter.emit('dismiss-notice');
    void submit(code);
  };
  const latest = useRef(takeLink);
  useEffect(() => {
    latest.current = takeLink;
  });
  useEffect(() => {
    if (!isByLink) return undefined;
    // The bank has sent the code for an activation by login just now, long after the app was started.
    const links = followLinks(link => latest.current(link), {skipsLaunch: selfActivation});
    return () => links.remove();
  }, [isByLink, selfActivation]);

  const sendAgain = () => {
    // Remove the notice that asks for this.
    eventEmitter.emit('dismiss-notice');
    setMayAskAgain(false);
    const request = async () => {
      try {
        return await requestToken(content.serviceChannelOtpType);
      } catch (error) {
        setMayAskAgain(true);
        throw error;
      }
    };
    void ask(request, setContent);
  };

  const help = (
    <View style={styles.between}>
      {selfActivation ? (
        <Resend
          isByLink={isByLink}
          mayAskAgain={mayAskAgain}
          onWaited={() => setMayAskAgain(true)}
          onPress={sendAgain}
        />
      ) : (
        <CustomText style={styles.help}>
          {i18n('otp.verificationCodeEntryScreen.codeNotReceivedWithQR')}
        </CustomText>
      )}
      <CustomText style={styles.help}>{i18n('otp.verificationCodeEntryScreen.endsElsewhere')}</CustomText>
    </View>
  );
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {isByLink ? (
          <>
            <CustomText style={styles.text}>
              {i18n('otp.verificationCodeEntryScreen.clickOnLinkVerificationCode')}
            </CustomText>
            {help}
          </>
        ) : (
          <PinEntry
            // Clear the digits for a new token: its code is another one, perhaps of another length.
            key={content.token}
            label={i18n('otp.verificationCodeEntryScreen.enterVerificationCode')}
            length={content.verificationCodeLength}
            onComplete={submit}
          >
            {help}
          </PinEntry>
        )}
      </ScrollView>
      <ScreenLoader loading={isActivating} />
    </>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: CustomerColors.primary},
  content: {flexGrow: 1, padding: Spacing.edge},
  text: {...Typography.choice, textAlign: 'center', color: Colors.white},
  help: {...Typography.row, textAlign: 'center', color: Colors.white},
  between: {gap: Spacing.cards},
  resend: {alignItems: 'center', gap: Spacing.cards},
  again: {paddingHorizontal: Spacing.edge},
});
