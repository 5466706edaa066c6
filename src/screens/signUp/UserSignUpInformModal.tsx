import {StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {bankName} from '../../i18n/bankName';
import {Colors} from '../../theme/Colors';
import {Typography} from '../../theme/Typography';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {getChannel, getMode, textOf} from './wizard';

interface Props {
  /** A text with placeholders for the bank, the channel and what the customer can do there. */
  userSignUpInformActionNote: string;
}

/** Says why the customer can't do what they came for, and what they can do instead. */
export const UserSignUpInformModal = ({userSignUpInformActionNote}: Props) => (
  <CustomText style={styles.note}>
    {replaceNamedPlaceholders(userSignUpInformActionNote, {
      BANK_NAME: bankName(),
      CHANNEL_NAME: getChannel().title,
      ACTION: textOf(getMode()),
    })}
  </CustomText>
);

const styles = StyleSheet.create({
  note: {...Typography.choice, padding: 10, color: Colors.textDark2},
});
