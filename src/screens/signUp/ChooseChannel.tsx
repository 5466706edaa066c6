/*
 * Lists the channels found in the global store as cards, of which one at a most is open. Choosing
 * an action on a card records the mode and the channel for the whole wizard and then opens its
 * first form.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {MOBILE_BANK_CHANNEL} from '../../store/constants/login';
import {GlobalStore} from '../../store/GlobalStore';
import {Colors} from '../../theme/Colors';
import {ChannelCard} from './ChannelCard';
import {FIRST_FORM, type Mode} from './steps';
import {setChannel, setMode, wizardTitle, type Channel} from './wizard';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChooseChannel': undefined;
  }
}

/** Lists the bank's other channels for which the customer can get a login or a new password. */
export class ChooseChannel extends BaseScreen<object, {open?: Channel}> {
  /**
   * Holds the channel object itself, and cards compare it by identity. Pressing another card moves
   * the opening there; pressing the open one sets the same channel and leaves it open.
   */
  override state: {open?: Channel} = {};
  /**
   * Read once per screen instance, so later changes of the store value don't show here. Without a
   * value the list is empty.
   */
  private readonly channels = GlobalStore.get(KEYS.SIGN_UP_AVAILABLE_CHANNELS) ?? [];

  /**
   * The delay uses the index in the unfiltered list. If the mobile bank comes first and is
   * skipped, the next card takes 500 + 300 * 1 = 800 ms, not 500.
   */
  override render() {
    return (
      <ScreenView hasMargin={false} hasRadius={false} contentBackgroundColor={Colors.grayBackGround}>
        <ScrollView contentContainerStyle={styles.list}>
          {this.channels.map(
            (channel, index) =>
              channel.name !== MOBILE_BANK_CHANNEL &&
              channel.title !== '' && (
                <ChannelCard
                  key={channel.name}
                  channel={channel}
                  arrival={500 + 300 * index}
                  isOpen={channel === this.state.open}
                  onOpen={() => this.setState({open: channel})}
                  onChoose={mode => this.choose(channel, mode)}
                />
              ),
          )}
        </ScrollView>
      </ScreenView>
    );
  }

  /**
   * Mode and channel are stored before navigating, because the form takes no props and reads both
   * through getMode and getChannel.
   */
  private choose(channel: Channel, mode: Mode): void {
    setMode(mode);
    setChannel(channel);
    this.navigateTo(FIRST_FORM, {title: wizardTitle()});
  }
}

const styles = StyleSheet.create({list: {paddingBottom: 20}});
