import {StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {BaseComponent} from '../../core/BaseComponent';
import {bankName} from '../../i18n/bankName';
import {Colors} from '../../theme/Colors';
import {Typography} from '../../theme/Typography';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {getChannel, getMode, textOf} from './wizard';

interface Props {
  /** Names the bank, the channel and what the customer can do there. */
  userSignUpInformActionNote: string;
}

/** Why the customer can't do what they came for, and what they can do. */
export class UserSignUpInformModal extends BaseComponent<Props> {
  override render() {
    const note = replaceNamedPlaceholders(this.props.userSignUpInformActionNote, {
      BANK_NAME: bankName(),
      CHANNEL_NAME: getChannel().title,
      ACTION: textOf(getMode()),
    });
    return <CustomText style={styles.note}>{note}</CustomText>;
  }
}

const styles = StyleSheet.create({
  note: {...Typography.choice, padding: 10, color: Colors.textDark2},
});
