import {createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {BaseComponent} from '../../core/BaseComponent';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {findFault, type CardProof} from '../../domain/accounts/cardProof';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import type {ServerAnswer} from '../../server/ServerAnswer';
import {Services} from '../../server/Services';
import type {SecondPasswordRequest} from '../../server/services/tickets';
import {CardSecondPasswordInput} from './CardSecondPasswordInput';
import {CustomTextInput} from './CustomTextInput';

/** What the card's owner knows is kept by the caller, who also says what the second password pays for. */
export interface CardInfoProps extends SecondPasswordRequest, Partial<CardProof> {
  onPinChange?: (pin: string) => void;
  onCvv2Change?: (cvv2: string) => void;
  onExpireMonthChange?: (month: string) => void;
  onExpireYearChange?: (year: string) => void;
  /** Get the text to show when the second password was asked for by SMS. */
  onSendOtpSuccess?: (message: string) => void;
  onSendOtpFailure?: (message: string) => void;
  /** Gets each second password that the generator on this device makes. */
  onOtpUpdate?: (pin: string) => void;
  showQuillo?: boolean;
  onlyStaticPin?: boolean;
}

type Field = keyof CardProof;

/** The PIN alone where the bank doesn't ask for what is printed on the card. */
type CardInfoEntry = Pick<CardProof, 'pin'> & Partial<CardProof>;

interface State {
  loading: boolean;
  /** Until that entry changes. */
  fault?: {field: Field; text: TextKey};
}

/** Asks for what proves that a card is the customer's. */
export class CardInfo extends BaseComponent<CardInfoProps, State> {
  override state: State = {loading: false};
  private readonly fields = {
    pin: createRef<Pick<CustomTextInput, 'focus'>>(),
    cvv2: createRef<CustomTextInput>(),
    expireMonth: createRef<CustomTextInput>(),
    expireYear: createRef<CustomTextInput>(),
  };

  /**
   * What was typed, as the bank wants it; or the text that says what is wrong. Then the field says so too, and has the
   * cursor.
   */
  read = ({mayBeEmpty = false} = {}): CardInfoEntry | {fault: string} => {
    const {pin = '', cvv2 = '', expireMonth = '', expireYear = ''} = this.props;
    const month = expireMonth && expireMonth.padStart(2, '0');
    const typed = CardUtils.cvv2AndExpDateIsEnable() ? {pin, cvv2, expireMonth: month, expireYear} : {pin};
    const fault = findFault(typed, mayBeEmpty);
    this.setState({fault});
    if (!fault) return typed;
    this.fields[fault.field].current?.focus();
    return {fault: i18n(fault.text)};
  };

  sendOtp = async (): Promise<void> => {
    const {onSendOtpSuccess, onSendOtpFailure} = this.props;
    this.setState({loading: true});
    try {
      await this.requestOtp();
      onSendOtpSuccess?.(i18n('paymentScreen.secondPasswordOtpSent'));
    } catch (error) {
      onSendOtpFailure?.(ExceptionMessageResolver.getMessage(error, 'paymentScreen.exceptions'));
    } finally {
      this.setState({loading: false});
    }
  };

  override render() {
    const {pin, pan, showQuillo, onlyStaticPin, onPinChange, onOtpUpdate} = this.props;
    return (
      <View style={styles.block}>
        <CardSecondPasswordInput
          ref={this.fields.pin}
          {...this.errorOf('pin')}
          value={pin}
          pan={pan}
          showQuillo={showQuillo}
          onlyStaticPin={onlyStaticPin}
          loading={this.state.loading}
          onPinChange={this.changeOf('pin', onPinChange)}
          onOtpUpdate={this.changeOf('pin', onOtpUpdate)}
          onSendOtpPress={this.sendOtp}
        />
        {CardUtils.cvv2AndExpDateIsEnable() && this.renderPrinted()}
      </View>
    );
  }

  /** What is printed on the card. */
  private renderPrinted() {
    const {cvv2, expireMonth, expireYear, onCvv2Change, onExpireYearChange} = this.props;
    return (
      <>
        <CustomTextInput
          ref={this.fields.cvv2}
          {...this.errorOf('cvv2')}
          keyboardType="numeric"
          secureTextEntry
          number
          maxLength={4}
          placeholder={i18n('paymentScreen.cvv2')}
          value={cvv2}
          onChangeText={this.changeOf('cvv2', onCvv2Change)}
        />
        <View style={styles.expiry}>
          <CustomTextInput
            ref={this.fields.expireMonth}
            {...this.errorOf('expireMonth')}
            keyboardType="numeric"
            number
            maxLength={2}
            placeholder={i18n('paymentScreen.month')}
            value={expireMonth}
            onChangeText={this.changeOf('expireMonth', this.onMonthChange)}
            submitBehavior="submit"
            onSubmitEditing={() => this.fields.expireYear.current?.focus()}
            backgroundStyles={styles.half}
          />
          <CustomTextInput
            ref={this.fields.expireYear}
            {...this.errorOf('expireYear')}
            keyboardType="numeric"
            number
            maxLength={2}
            placeholder={i18n('paymentScreen.year')}
            value={expireYear}
            onChangeText={this.changeOf('expireYear', onExpireYearChange)}
            returnKeyType="done"
            backgroundStyles={styles.half}
          />
        </View>
      </>
    );
  }

  private errorOf(field: Field) {
    const {fault} = this.state;
    return fault?.field === field ? {displayError: true, error: i18n(fault.text)} : {};
  }

  private changeOf(field: Field, onChange?: (text: string) => void) {
    return (text: string) => {
      if (this.state.fault?.field === field) this.setState({fault: undefined});
      onChange?.(text);
    };
  }

  private readonly onMonthChange = (month: string) => {
    this.props.onExpireMonthChange?.(month);
    if (month.length === 2) this.fields.expireYear.current?.focus();
  };

  private readonly requestOtp = (): Promise<ServerAnswer> => {
    const {pan, amount, processType, processDetailType, processDetailValue} = this.props;
    const {isPaymentService, paymentServiceDetail} = this.props;
    const process = {
      processType,
      processDetailType,
      processDetailValue,
      isPaymentService,
      paymentServiceDetail,
    };
    return Services.requestOtp({pan, amount, ...process});
  };
}

const styles = StyleSheet.create({
  block: {width: '100%'},
  expiry: {flexDirection: 'row', gap: 12},
  half: {flex: 1, minWidth: 0},
});
