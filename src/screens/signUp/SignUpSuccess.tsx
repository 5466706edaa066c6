import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../components/basics/ActionButtons';
import {CustomText} from '../../components/basics/CustomText';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {Animation} from '../../components/basics/Animation';
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.SignUpSuccess': undefined;
  }
}

/** Says that the new login is ready. */
export class SignUpSuccess extends BaseScreen {
  override onBackPress = () => this.closeReceipt();

  override render() {
    return (
      <ScreenView
        hasMargin={false}
        hasRadius={false}
        paddingHorizontal={0}
        contentBackgroundColor={Colors.grayBackGround}
      >
        <View style={styles.picture}>
          <Animation source="success" size={60} playAfter={500} />
          <CustomText style={styles.text}>{i18n('login.signUpSuccess')}</CustomText>
        </View>
        <View style={styles.rest}>
          <ActionButtons leadsOn title={i18n('general.close')} onPress={this.closeReceipt} />
        </View>
      </ScreenView>
    );
  }

  private readonly closeReceipt = () => this.resetToHomeScreen();
}

const styles = StyleSheet.create({
  picture: {
    alignItems: 'center',
    gap: 12,
    paddingVertical: 20,
    borderBottomWidth: 1,
    borderColor: Colors.borderDefaultLight,
  },
  text: {...Typography.choice, textAlign: 'center', color: Colors.textDark},
  rest: {flex: 1, justifyContent: 'flex-end', padding: Spacing.edge},
});
