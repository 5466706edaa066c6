import {StyleSheet, View} from 'react-native';
import {CustomButton} from '../../../components/CustomButton';
import {CustomButtonStyles} from '../../../components/CustomButtonStyles';
import {CustomTextInput} from '../../../components/CustomTextInput';
import {BaseComponent} from '../../../core/BaseComponent';
import {i18n} from '../../../i18n/i18n';
import {Icons} from '../../../theme/Icons';

interface PasswordCheckProps {
  username: string;
  onSubmit: (password: string) => Promise<void>;
  onCancel: () => void;
}

/** The password lives here, and goes when the sheet does. */
export class PasswordCheck extends BaseComponent<PasswordCheckProps, {password: string}> {
  override state = {password: ''};

  override render() {
    const {username, onCancel} = this.props;
    return (
      <View>
        <CustomTextInput
          icon={Icons.user}
          placeholder={i18n('login.username')}
          value={username}
          editable={false}
        />
        <CustomTextInput
          icon={Icons.lock}
          placeholder={i18n('login.password')}
          value={this.state.password}
          onChangeText={password => this.setState({password})}
          secureTextEntry
          allowSecureCharacters
          returnKeyType="go"
          onSubmitEditing={() => void this.submit()}
        />
        <View style={styles.buttons}>
          <View style={styles.share}>
            <CustomButton
              title={i18n('login.activate')}
              backgroundStyles={[CustomButtonStyles.primary, CustomButtonStyles.fullWidth]}
              onPress={this.submit}
            />
          </View>
          <View style={styles.share}>
            <CustomButton
              secondary
              title={i18n('login.cancel')}
              backgroundStyles={CustomButtonStyles.fullWidth}
              onPress={onCancel}
            />
          </View>
        </View>
      </View>
    );
  }

  private readonly submit = () => this.props.onSubmit(this.state.password);
}

const styles = StyleSheet.create({
  buttons: {flexDirection: 'row', gap: 12, marginTop: 24},
  share: {flex: 1},
});
