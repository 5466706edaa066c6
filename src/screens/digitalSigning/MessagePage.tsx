import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

interface MessagePageProps {
  picture: ReactNode;
  title?: string;
  message: string;
}

/** Tells one thing, in the middle of the page. */
export const MessagePage = ({picture, title, message}: MessagePageProps) => (
  <View style={styles.page}>
    {picture}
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
