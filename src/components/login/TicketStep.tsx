import {Component, createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {showError} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {eventEmitter} from '../../store/eventEmitter';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {ActionButtons} from '../basics/ActionButtons';
import {ModernFirstPasswordInput} from '../inputs/ModernFirstPasswordInput';

interface TicketStepProps {
  /** Returns whether the ticket was wrong. */
  onSubmit: (ticket: string) => Promise<boolean>;
  /** Called when the session of the login has ended: no ticket is good for it any more. */
  onSessionEnd: () => void;
  /** The channel of the login; this app if absent. */
  channel?: string;
  /** The length of the ticket, if it isn't that of this app's own logins. */
  length?: number;
  confirmTitle?: string;
  onCancel?: () => unknown;
}

interface State {
  ticket: string;
  isTried?: boolean;
  error?: string;
}

/** Requests a ticket as soon as it opens, and asks the customer for it. */
export class TicketStep extends Component<TicketStepProps, State> {
  override state: State = {ticket: ''};
  private readonly field = createRef<ModernFirstPasswordInput>();

  override componentDidMount() {
    void this.field.current?.sendTicket();
  }

  override render() {
    const {channel, length, confirmTitle, onCancel} = this.props;
    const {ticket, isTried, error} = this.state;
    return (
      <View style={styles.step}>
        <ModernFirstPasswordInput
          ref={this.field}
          type="ticket"
          channel={channel}
          maxLength={length}
          value={ticket}
          error={error}
          displayError={error !== undefined}
          isTried={isTried}
          onChangeText={typed => this.setState({ticket: typed, isTried: false, error: undefined})}
          onSessionEnd={this.onSessionEnd}
        />
        <ActionButtons
          leadsOn
          title={confirmTitle}
          accessibilityLabel={confirmTitle ?? AccessibilityLabels.CONFIRM_BUTTON}
          onPress={this.submit}
          other={onCancel && {title: i18n('login.cancel'), onPress: onCancel}}
        />
      </View>
    );
  }

  /** A late answer must not end the next login: once this step has gone, there is no field. */
  private readonly onSessionEnd = () => {
    if (this.field.current) this.props.onSessionEnd();
  };

  private readonly submit = async (): Promise<void> => {
    const problem = this.field.current?.getTicketValidationErrorMessage();
    if (problem !== undefined) {
      this.setState({error: problem});
      this.field.current?.focus();
      return showError(i18n('general.error'), problem);
    }
    // Remove the notice about the last attempt.
    eventEmitter.emit('dismiss-notice');
    this.setState({isTried: true});
    if (await this.props.onSubmit(this.state.ticket)) this.setState({ticket: ''});
    // Let the customer request another ticket at once.
    this.field.current?.stopCountDownTimer();
  };
}

const styles = StyleSheet.create({step: {flexGrow: 1, justifyContent: 'space-between'}});
