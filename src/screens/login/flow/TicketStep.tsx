import {createRef, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomButton} from '../../../components/CustomButton';
import {CustomButtonStyles} from '../../../components/CustomButtonStyles';
import {ModernFirstPasswordInput} from '../../../components/ModernFirstPasswordInput';
import {BaseComponent} from '../../../core/BaseComponent';
import {i18n} from '../../../i18n/i18n';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';

interface TicketStepProps {
  /** Answers whether the ticket was wrong. */
  onSubmit: (ticket: string) => Promise<boolean>;
  confirmTitle?: string;
  /** Stands beside the confirm button. */
  children?: ReactNode;
}

/** Has a ticket sent as soon as it opens, and takes it. */
export class TicketStep extends BaseComponent<TicketStepProps, {ticket: string}> {
  override state = {ticket: ''};
  private readonly field = createRef<ModernFirstPasswordInput>();

  override componentDidMount() {
    void this.field.current?.sendTicket();
  }

  override render() {
    return (
      <View style={styles.step}>
        <ModernFirstPasswordInput
          ref={this.field}
          type="ticket"
          value={this.state.ticket}
          onChangeText={ticket => this.setState({ticket})}
        />
        <View style={styles.buttons}>
          <View style={styles.share}>
            <CustomButton
              title={this.props.confirmTitle ?? i18n('general.confirm')}
              accessibilityLabel={AccessibilityLabels.CONFIRM_BUTTON}
              backgroundStyles={[CustomButtonStyles.primary, CustomButtonStyles.fullWidth]}
              onPress={this.submit}
            />
          </View>
          {this.props.children}
        </View>
      </View>
    );
  }

  private readonly submit = async (): Promise<void> => {
    const problem = this.field.current?.getTicketValidationErrorMessage();
    if (problem !== undefined) return this.showError(i18n('general.error'), problem);
    if (await this.props.onSubmit(this.state.ticket)) this.setState({ticket: ''});
    // Another one may be needed now.
    this.field.current?.stopCountDownTimer();
  };
}

const styles = StyleSheet.create({
  step: {flexGrow: 1, justifyContent: 'space-between', gap: 24},
  buttons: {flexDirection: 'row', gap: 12},
  share: {flex: 1},
});
