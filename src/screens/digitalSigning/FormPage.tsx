import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

interface FormPageProps {
  help: string;
  /** A form that is out of sight keeps what was entered. */
  visible: boolean;
  children: ReactNode;
}

export const FormPage = ({help, visible, children}: FormPageProps) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    style={!visible && styles.hidden}
    contentContainerStyle={styles.content}
  >
    <CustomText style={styles.help}>{help}</CustomText>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  hidden: {display: 'none'},
  content: {padding: Spacing.edge},
  help: {...Typography.text, color: Colors.textDark2},
});
