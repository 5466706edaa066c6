import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {SuccessAnimation} from '../../components/basics/SuccessAnimation';
import {Colors} from '../../theme/Colors';

export const SuccessPage = ({title, message}: {title?: string; message: string}) => (
  <View style={styles.page}>
    <SuccessAnimation />
    {title && (
      <CustomText role="heading" fontWeight="bold" style={styles.title}>
        {title}
      </CustomText>
    )}
    <CustomText style={styles.message}>{message}</CustomText>
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', paddingTop: '30%', paddingHorizontal: 20},
  title: {marginTop: 25, fontSize: 16, lineHeight: 30, textAlign: 'center', color: Colors.textDark},
  message: {marginTop: 15, fontSize: 16, lineHeight: 30, textAlign: 'center', color: Colors.textDark},
});
