import {Component, createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {showError} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {eventEmitter} from '../../store/eventEmitter';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {ActionButtons} from '../basics/ActionButtons';
import {ModernFirstPasswordInput} from '../inputs/ModernFirstPasswordInput';

interface TicketStepProps {
  /** Answers whether the ticket was wrong. */
  onSubmit: (ticket: string) => Promise<boolean>;
  /** Where the customer logs in; this app when absent. */
  channel?: string;
  confirmTitle?: string;
  onCancel?: () => unknown;
}

interface State {
  ticket: string;
  error?: string;
}

/** Has a ticket sent as soon as it opens, and takes it. */
export class TicketStep extends Component<TicketStepProps, State> {
  override state: State = {ticket: ''};
  private readonly field = createRef<ModernFirstPasswordInput>();

  override componentDidMount() {
    void this.field.current?.sendTicket();
  }

  override render() {
    const {channel, confirmTitle, onCancel} = this.props;
    const {ticket, error} = this.state;
    return (
      <View style={styles.step}>
        <ModernFirstPasswordInput
          ref={this.field}
          type="ticket"
          channel={channel}
          value={ticket}
          error={error}
          displayError={error !== undefined}
          onChangeText={typed => this.setState({ticket: typed, error: undefined})}
        />
        <ActionButtons
          title={confirmTitle}
          accessibilityLabel={confirmTitle ?? AccessibilityLabels.CONFIRM_BUTTON}
          onPress={this.submit}
          other={onCancel && {title: i18n('login.cancel'), onPress: onCancel}}
        />
      </View>
    );
  }

  private readonly submit = async (): Promise<void> => {
    const problem = this.field.current?.getTicketValidationErrorMessage();
    if (problem !== undefined) {
      this.setState({error: problem});
      this.field.current?.focus();
      return showError(i18n('general.error'), problem);
    }
    // What was wrong has been corrected.
    eventEmitter.emit('dismiss-notice');
    if (await this.props.onSubmit(this.state.ticket)) this.setState({ticket: ''});
    // Another one may be needed now.
    this.field.current?.stopCountDownTimer();
  };
}

const styles = StyleSheet.create({step: {flexGrow: 1, justifyContent: 'space-between'}});
