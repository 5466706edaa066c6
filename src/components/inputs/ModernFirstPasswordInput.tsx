import {Component, createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {carryOut} from '../../core/carryOut';
import {showSuccess} from '../../core/overlays/show';
import {isInternalOtpEnabled} from '../../domain/otp/settings';
import {i18n} from '../../i18n/i18n';
import type {ServerAnswer} from '../../server/ServerAnswer';
import {Services} from '../../server/Services';
import type {TicketRequestData} from '../../server/services/tickets';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {MOBILE_BANK_CHANNEL, OTP} from '../../store/constants/login';
import {GlobalStore} from '../../store/GlobalStore';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Wait} from '../../util/Wait';
import {CountDownTimer} from '../basics/CountDownTimer';
import {Hint} from '../basics/Hint';
import {Loader} from '../basics/Loader';
import {OtpSmsInput} from './OtpSmsInput';
import {CodeSources} from '../otp/CodeSources';
import {loginCodeTexts} from '../otp/loginCodeTexts';
import {LinkButton} from '../basics/LinkButton';
import type {CustomTextInputProps} from './textInput/props';

interface ModernFirstPasswordInputProps extends Pick<
  CustomTextInputProps,
  'error' | 'displayError' | 'isTried'
> {
  /** A ticket comes by SMS or from the generator on this device; a counter's code from the generator only. */
  type: 'ticket' | 'otpCounter';
  /** Where the customer logs in. */
  channel?: string;
  /** What the ticket is for; a login when absent. */
  ticketRequestData?: TicketRequestData;
  loading?: boolean;
  /** The length of a ticket when absent. */
  maxLength?: number;
  /** The caller's copy of the code. The field follows it when it changes. */
  value?: string;
  /** Gets every code, whether typed, read from an SMS or generated. */
  onChangeText?: (code: string) => void;
  /** Gets the generated ones, before `onChangeText` does. */
  onOtpUpdate?: (code: string) => void;
  /** Called when no ticket can be sent because the session has ended. */
  onSessionEnd?: () => void;
}

interface State {
  code: string;
  /** The `value` of the last render, to notice a change. */
  value?: string;
  /** The time until another ticket can be requested. */
  wait?: Wait;
}

const SECONDS_BETWEEN_TICKETS = 60;

const loginTicket = (channel: string = MOBILE_BANK_CHANNEL): TicketRequestData => ({
  serviceInfo: {source: {type: 'CHANNEL', value: channel}, type: 'TWO_PHASE_LOGIN'},
});

const startCountDown = (timer: CountDownTimer | null) => timer?.start();

/** A one-time code as a second proof of who the customer is, with the ways of getting one. */
export class ModernFirstPasswordInput extends Component<ModernFirstPasswordInputProps, State> {
  static getDerivedStateFromProps(
    {value}: ModernFirstPasswordInputProps,
    state: State,
  ): Partial<State> | null {
    return value === state.value ? null : {value, code: value ?? ''};
  }

  override state: State = {code: ''};
  private readonly field = createRef<OtpSmsInput>();

  focus = () => this.field.current?.focus();

  /** Has a ticket sent by SMS. */
  sendTicket = (): Promise<void> => {
    const wait = new Wait(SECONDS_BETWEEN_TICKETS);
    this.setState({wait});
    this.field.current?.expectSms();
    return carryOut(this.requestTicket, {
      done: () => showSuccess('', i18n('modernFirstOtp.ticketSent')),
      failed: ({key}) => {
        if (this.state.wait === wait) this.stopCountDownTimer();
        if (key === KEYS.SESSION_EXPIRE_ERROR) this.props.onSessionEnd?.();
      },
    });
  };

  /** Ends the waiting time: another ticket can be requested at once. */
  stopCountDownTimer = (callback?: () => void): void => this.setState({wait: undefined}, callback);

  /** What to tell the customer when there is no code yet. */
  getTicketValidationErrorMessage = (): string | undefined =>
    this.state.code === '' ? i18n('modernFirstOtp.enterTicket') : undefined;

  override render() {
    const {type, error, displayError, isTried, ticketRequestData} = this.props;
    const {maxLength = GlobalStore.get(KEYS.TICKET_LENGTH) ?? undefined} = this.props;
    const label = i18n(`paymentScreen.constraints.${type}`);
    return (
      <View style={styles.block}>
        <CodeSources
          otpType={OTP.TYPES.MODERN_FIRST_PASSWORD}
          hasGenerator={this.hasGenerator}
          value={this.state.code}
          onCode={this.onGenerated}
          texts={loginCodeTexts(label)}
          sms={
            type === 'ticket' && (
              <>
                {ticketRequestData?.serviceInfo.amount !== undefined && (
                  <View style={styles.hint}>
                    <Hint>{i18n('paymentScreen.codeIsForOnePayment')}</Hint>
                  </View>
                )}
                {this.renderSms()}
              </>
            )
          }
        />
        <OtpSmsInput
          ref={this.field}
          placeholder={label}
          maxLength={maxLength}
          value={this.state.code}
          error={error}
          displayError={displayError}
          isTried={isTried}
          onChangeText={this.onChangeText}
        />
      </View>
    );
  }

  /** The bank says whether a ticket may come from a generator. */
  private get hasGenerator() {
    const isTicket = this.props.type === 'ticket';
    return isInternalOtpEnabled() && (!isTicket || GlobalStore.get(KEYS.TICKET_GENERATED_METHOD) === 'OTP');
  }

  private renderSms() {
    const {wait} = this.state;
    const secondsLeft = wait?.secondsLeft() ?? 0;
    if (secondsLeft > 0)
      return (
        <View style={styles.wait}>
          <CountDownTimer
            key={wait?.startedAt}
            ref={startCountDown}
            seconds={secondsLeft}
            fontSize={16}
            onFinish={this.stopCountDownTimer}
          />
        </View>
      );
    if (this.props.loading)
      return (
        <View style={styles.wait}>
          <Loader loading width={60} height={44} />
        </View>
      );
    return (
      <LinkButton
        icon={Icons.mobile}
        title={i18n('modernFirstOtp.getTicketBySms')}
        onPress={this.sendTicket}
      />
    );
  }

  private readonly requestTicket = (): Promise<ServerAnswer> => {
    const {ticketRequestData, channel} = this.props;
    return Services.generateCheckedTicket(ticketRequestData ?? loginTicket(channel));
  };

  private readonly onChangeText = (code: string) => {
    this.setState({code});
    this.props.onChangeText?.(code);
  };

  private readonly onGenerated = (code: string) => {
    this.props.onOtpUpdate?.(code);
    this.onChangeText(code);
  };
}

const styles = StyleSheet.create({
  block: {width: '100%'},
  hint: {marginTop: Spacing.cards},
  wait: {minHeight: 44, alignItems: 'center', justifyContent: 'center'},
});
