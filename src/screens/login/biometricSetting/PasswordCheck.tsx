import {StyleSheet, View} from 'react-native';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {BaseComponent} from '../../../core/BaseComponent';
import {i18n} from '../../../i18n/i18n';
import {Icons} from '../../../theme/Icons';
import {Actions} from '../parts/Actions';
import {PasswordField} from '../parts/PasswordField';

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
      <View style={styles.form}>
        <CustomTextInput
          icon={Icons.user}
          placeholder={i18n('login.username')}
          value={username}
          editable={false}
        />
        <PasswordField
          icon={Icons.lock}
          value={this.state.password}
          onChangeText={password => this.setState({password})}
          onSubmit={this.submit}
        />
        <Actions title={i18n('login.activate')} onPress={this.submit} onCancel={onCancel} />
      </View>
    );
  }

  private readonly submit = () => this.props.onSubmit(this.state.password);
}

const styles = StyleSheet.create({form: {gap: 12}});
