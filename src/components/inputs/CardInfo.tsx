import {createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {BaseComponent} from '../../core/BaseComponent';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {i18n} from '../../i18n/i18n';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import type {ServerAnswer} from '../../server/ServerAnswer';
import {Services} from '../../server/Services';
import type {SecondPasswordRequest} from '../../server/services/tickets';
import {CardSecondPasswordInput} from './CardSecondPasswordInput';
import {CustomTextInput} from './CustomTextInput';

/** What the card's owner knows is kept by the caller, who also says what the second password pays for. */
export interface CardInfoProps extends SecondPasswordRequest {
  pin?: string;
  cvv2?: string;
  expireMonth?: string;
  expireYear?: string;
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

/** Asks for what proves that a card is the customer's. */
export class CardInfo extends BaseComponent<CardInfoProps, {loading: boolean}> {
  override state = {loading: false};
  private readonly yearField = createRef<CustomTextInput>();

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
          value={pin}
          pan={pan}
          showQuillo={showQuillo}
          onlyStaticPin={onlyStaticPin}
          loading={this.state.loading}
          onPinChange={onPinChange}
          onOtpUpdate={onOtpUpdate}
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
          keyboardType="numeric"
          secureTextEntry
          number
          maxLength={4}
          placeholder={i18n('paymentScreen.cvv2')}
          value={cvv2}
          onChangeText={onCvv2Change}
        />
        <View style={styles.expiry}>
          <CustomTextInput
            keyboardType="numeric"
            number
            maxLength={2}
            placeholder={i18n('paymentScreen.month')}
            value={expireMonth}
            onChangeText={this.onMonthChange}
            submitBehavior="submit"
            onSubmitEditing={() => this.yearField.current?.focus()}
            backgroundStyles={styles.half}
          />
          <CustomTextInput
            ref={this.yearField}
            keyboardType="numeric"
            number
            maxLength={2}
            placeholder={i18n('paymentScreen.year')}
            value={expireYear}
            onChangeText={onExpireYearChange}
            returnKeyType="done"
            backgroundStyles={styles.half}
          />
        </View>
      </>
    );
  }

  private readonly onMonthChange = (month: string) => {
    this.props.onExpireMonthChange?.(month);
    if (month.length === 2) this.yearField.current?.focus();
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
