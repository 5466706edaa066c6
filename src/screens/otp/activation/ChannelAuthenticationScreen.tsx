/*
 * Hosts the login that has to precede the choice of a type. ChannelLogin runs the steps and
 * LoginByChannels draws the form for them; after a successful login the flow calls back to open
 * the type screen, then clears the form.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {ChannelLogin} from './ChannelLogin';
import {LoginByChannels} from './LoginByChannels';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpChannelAuthenticationScreen': undefined;
  }
}

/** The login to another channel, which tells the bank whose generator to activate. */
export class ChannelAuthenticationScreen extends BaseScreen {
  /**
   * Created once with the screen, so redrawing doesn't lose the step the login has reached. Errors
   * of the flow appear through this screen's showError.
   */
  private readonly flow = new ChannelLogin({showError: this.showError}, () =>
    this.navigateTo('kolva-mobileApp.OtpTypeScreen'),
  );

  /**
   * Going back gives up the login, whichever step it has reached.
   */
  override onBack() {
    this.flow.cancel();
  }

  override render() {
    return (
      <ScreenView
        subTitle={i18n('otp.channelAuthenticationScreen.title')}
        subTitleIcon={Icons.lock}
        hasMargin={false}
        paddingHorizontal={0}
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <LoginByChannels flow={this.flow} button={i18n('general.continue')} />
        </ScrollView>
      </ScreenView>
    );
  }
}

const styles = StyleSheet.create({content: {flexGrow: 1, padding: Spacing.edge}});
