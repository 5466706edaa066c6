import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {BaseComponent} from '../../../core/BaseComponent';
import {i18n} from '../../../i18n/i18n';
import {Icons} from '../../../theme/Icons';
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
        <ActionButtons
          title={i18n('login.activate')}
          onPress={this.submit}
          other={{title: i18n('login.cancel'), onPress: onCancel}}
        />
      </View>
    );
  }

  private readonly submit = () => this.props.onSubmit(this.state.password);
}

const styles = StyleSheet.create({form: {gap: 12}});
