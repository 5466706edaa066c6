/*
 * Draws a picture, an animated tick that overlaps it, and the given text in bold below. The text
 * comes in as a single string, so the caller chooses and translates the wording.
 */
import {Image, StyleSheet, View} from 'react-native';
import {Animation} from '../../../components/basics/Animation';
import {CustomText} from '../../../components/basics/CustomText';
import {Colors} from '../../../theme/Colors';
import {Images} from '../../../theme/Images';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';

/** Says that the subscription is active or requested. */
export const Activated = ({children}: {children: string}) => (
  <View style={styles.block}>
    <Image source={Images.modalImages.activatedNotification} resizeMode="contain" style={styles.picture} />
    <View style={styles.tick}>
      <Animation source="success" size={50} playAfter={300} />
    </View>
    <CustomText fontWeight="bold" style={styles.text}>
      {children}
    </CustomText>
  </View>
);

/**
 * The negative margin pulls the tick 30 points up, over the lower edge of the picture, which is
 * 120 points high. Whoever changes the height of the picture or the size of the tick should look
 * at this overlap again.
 */
const styles = StyleSheet.create({
  block: {alignItems: 'center', padding: Spacing.groups},
  picture: {width: 120, height: 120},
  tick: {marginTop: -30, marginBottom: Spacing.groups},
  text: {...Typography.choice, textAlign: 'center', color: Colors.textDark},
});
