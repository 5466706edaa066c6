import {ScrollView, StyleSheet} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {localizeNumbers} from '../../../util/digits';
import {CustomText} from '../../basics/CustomText';
import {ScreenView} from '../../frame/screenView/ScreenView';

/** An ordinary message: what it says, as plain text. */
export const MessageDetail = ({title, body}: {title: string; body: string}) => (
  <ScreenView
    topBarVisible={false}
    hasMargin={false}
    paddingHorizontal={0}
    subTitle={
      <CustomText role="heading" fontWeight="bold" style={styles.title}>
        {localizeNumbers(title)}
      </CustomText>
    }
  >
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <CustomText style={styles.text}>{localizeNumbers(body)}</CustomText>
    </ScrollView>
  </ScreenView>
);

const styles = StyleSheet.create({
  title: {
    flexShrink: 1,
    paddingHorizontal: 5,
    paddingBottom: 15,
    fontSize: 18,
    lineHeight: 32,
    color: Colors.white,
  },
  content: {paddingHorizontal: Spacing.edge, paddingVertical: 25},
  text: {...Typography.choice, color: Colors.textDark},
});
