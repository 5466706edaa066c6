/*
 * Asks for the user name and password of one of the bank's channels and then, once the flow's step
 * is 'ticket', for the ticket. The flow passed in owns the progress: LoginByChannels observes its
 * step and attempt to draw either PasswordStep or TicketStep, and PasswordStep observes busy for
 * its button. The chosen channel is held above both steps because both need it: it picks the
 * texts, goes to submitPassword with the typed fields, and decides the channel name in the ticket
 * step.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {CredentialFields, useCredentials} from '../../../components/login/CredentialFields';
import {TicketStep} from '../../../components/login/TicketStep';
import {useKeyboardShown} from '../../../core/useKeyboardShown';
import {getActivationCodes} from '../../../domain/otp/activationCodes';
import {i18n} from '../../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {MOBILE_BANK_CHANNEL} from '../../../store/constants/login';
import {GlobalStore} from '../../../store/GlobalStore';
import {useObservable} from '../../../store/Observable';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {replacePlaceholders} from '../../../util/placeholders';
import type {Channel} from './activationWays';
import type {ChannelLogin} from './ChannelLogin';

/** The names of the channels in ticket requests. */
const TICKET_CHANNELS: Record<Channel, string> = {
  mobile: MOBILE_BANK_CHANNEL,
  internetBank: 'INTERNET_BANK',
};

const ICONS: Record<Channel, string> = {mobile: Icons.mobile, internetBank: Icons.mobileAndComputer};

interface ChooserProps {
  channels: readonly Channel[];
  selected: Channel;
  onSelect: (channel: Channel) => void;
}

/**
 * Keeps no selection of its own: a press reports the channel through onSelect, and the new
 * selected value comes back from LoginByChannels and moves the filled circle.
 */
const ChannelChooser = ({channels, selected, onSelect}: ChooserProps) => (
  <View role="radiogroup" style={styles.channels}>
    {channels.map(channel => {
      const isSelected = channel === selected;
      return (
        <Touchable
          key={channel}
          accessibilityRole="radio"
          aria-checked={isSelected}
          style={styles.channel}
          onPress={() => onSelect(channel)}
        >
          <View style={[styles.circle, isSelected && styles.selected]}>
            <Icon
              icon={ICONS[channel]}
              size={25}
              color={isSelected ? Colors.white : CustomerColors.primary}
            />
          </View>
          <CustomText style={styles.channelName}>{i18n(`channels.${channel}`)}</CustomText>
        </Touchable>
      );
    })}
  </View>
);

interface PasswordStepProps {
  flow: ChannelLogin;
  channels: readonly Channel[];
  selected: Channel;
  onSelect: (channel: Channel) => void;
  button: string;
}

const PasswordStep = ({flow, channels, selected, onSelect, button}: PasswordStepProps) => {
  const {busy} = useObservable(flow);
  // While the keyboard is shown the chooser isn't drawn, but the selection stays, since it lives
  // in LoginByChannels.
  const hidesChannels = useKeyboardShown();
  // The channel isn't a typed field, so it is added here when the form hands over what was typed.
  const form = useCredentials(typed => flow.submitPassword(typed, selected), 'general.fillAllInputs');
  const name = i18n(`channels.${selected}`);
  // With two channels the sentence speaks of the chosen channel, as the chooser shows which one
  // that is. With a single channel there is no chooser, so the sentence names the channel itself.
  const help = replacePlaceholders(
    i18n('otp.channelAuthenticationScreen.enterUsernameAndPassword'),
    channels.length > 1 ? i18n('otp.channelAuthenticationScreen.chosenChannel') : name,
  );
  return (
    <View style={styles.step}>
      <View>
        <CustomText style={styles.help}>{help}</CustomText>
        {channels.length > 1 && !hidesChannels && <ChannelChooser {...{channels, selected, onSelect}} />}
        <CredentialFields
          form={form}
          placeholders={{
            username: replacePlaceholders(i18n('otp.channelAuthenticationScreen.username'), name),
            password: replacePlaceholders(i18n('otp.channelAuthenticationScreen.password'), name),
          }}
        />
      </View>
      <ActionButtons
        leadsOn
        title={button}
        accessibilityLabel={AccessibilityLabels.CONFIRM_BUTTON}
        isWorking={busy}
        onPress={form.send}
      />
    </View>
  );
};

interface LoginByChannelsProps {
  flow: ChannelLogin;
  /** Title of the main button. */
  button: string;
}

/** The login to another channel of the bank. */
export const LoginByChannels = ({flow, button}: LoginByChannelsProps) => {
  // Read once, when the component mounts: a later change of the stored list doesn't alter the
  // choice under the customer's hands. loadActivationWays has to store the list before this is
  // shown.
  const [channels] = useState(() => GlobalStore.get(KEYS.OTP_AVAILABLE_CHANNELS) ?? []);
  const [selected, setSelected] = useState(channels[0]);
  const {step, attempt} = useObservable(flow);
  // An empty list leaves channels[0] undefined. There is then no channel to log in to, so a
  // message takes the place of the form.
  if (!selected) return <CustomText style={styles.help}>{i18n('exceptions.general_unknown')}</CustomText>;
  // submitTicket and cancel are handed over detached from the flow, so they have to work without
  // being called as its methods.
  if (step === 'ticket')
    return (
      <TicketStep
        channel={TICKET_CHANNELS[selected]}
        length={getActivationCodes().ticketLength}
        confirmTitle={button}
        onSubmit={flow.submitTicket}
        onSessionEnd={flow.cancel}
      />
    );
  // A new attempt number changes the key, so React drops the old step and its form state and
  // mounts a fresh one. The selected channel survives this, because it is state of the parent.
  return <PasswordStep key={attempt} {...{flow, channels, selected, button}} onSelect={setSelected} />;
};

/**
 * The circle's radius of 28 is half its side of 56. Change them together, or it becomes a rounded
 * square.
 */
const styles = StyleSheet.create({
  step: {flexGrow: 1, justifyContent: 'space-between'},
  help: {...Typography.text, color: Colors.textDark2},
  channels: {flexDirection: 'row', justifyContent: 'center', gap: Spacing.wide, marginTop: Spacing.groups},
  channel: {alignItems: 'center', gap: Spacing.tight},
  circle: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: CustomerColors.primary,
    borderRadius: 28,
  },
  selected: {backgroundColor: CustomerColors.primary},
  channelName: {...Typography.row, color: Colors.textDark},
});
