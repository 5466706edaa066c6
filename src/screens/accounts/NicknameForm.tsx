import {useState} from 'react';
import {Keyboard, StyleSheet} from 'react-native';
import {ActionButtons} from '../../components/basics/ActionButtons';
import {CustomText} from '../../components/basics/CustomText';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';

interface NicknameFormProps {
  nickname?: string;
  /** What the name is good for. */
  info: string;
  /** An empty name takes the old one away. */
  onConfirm: (nickname: string) => void;
}

export const NicknameForm = ({nickname = '', info, onConfirm}: NicknameFormProps) => {
  const [text, setText] = useState(nickname);
  const confirm = () => {
    Keyboard.dismiss();
    onConfirm(text);
  };
  return (
    <>
      <CustomText style={styles.info}>{info}</CustomText>
      <CustomTextInput
        placeholder={i18n('accountInfoScreen.nickname')}
        value={text}
        maxLength={20}
        onChangeText={setText}
      />
      <ActionButtons
        onPress={confirm}
        other={{title: i18n('general.erase'), iconSource: Icons.cleaner, onPress: () => setText('')}}
      />
    </>
  );
};

const styles = StyleSheet.create({
  info: {...Typography.text, marginBottom: 15, textAlign: 'center'},
});
