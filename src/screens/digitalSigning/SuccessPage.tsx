import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Animation} from '../../components/basics/Animation';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

export const SuccessPage = ({title, message}: {title?: string; message: string}) => (
  <View style={styles.page}>
    <Animation source="success" playAfter={0} />
    {title && (
      <CustomText role="heading" fontWeight="bold" style={styles.title}>
        {title}
      </CustomText>
    )}
    <CustomText style={styles.message}>{message}</CustomText>
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', paddingTop: '30%', paddingHorizontal: Spacing.edge},
  title: {...Typography.title, marginTop: 25, textAlign: 'center', color: Colors.textDark},
  message: {...Typography.title, marginTop: 15, textAlign: 'center', color: Colors.textDark},
});
