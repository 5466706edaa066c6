import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {Spacing} from '../../theme/Spacing';
import {CustomButton} from '../basics/CustomButton';
import {CustomButtonStyles} from '../basics/CustomButtonStyles';
import {CustomText} from '../basics/CustomText';

/** Asks how to share. Its children are the picture, which is drawn outside the screen meanwhile. */
export const ChooserBody = ({children}: {children: ReactNode}) => (
  <View style={styles.body}>
    <Image source={Images.modalImages.sendReceipt} style={styles.image} />
    <CustomText style={styles.message}>{i18n('share.shareChooserMessage')}</CustomText>
    {children}
  </View>
);

const ChooserButton = ({title, icon, onPress}: {title: string; icon: string; onPress: () => unknown}) => (
  <View style={styles.button}>
    <CustomButton
      title={title}
      iconSource={icon}
      iconSize={20}
      secondary
      backgroundStyles={CustomButtonStyles.fullWidth}
      onPress={onPress}
    />
  </View>
);

interface ChooserButtonsProps {
  /** Each is absent if the receipt can't be shared in that form. */
  onTextPress?: () => unknown;
  onImagePress?: () => unknown;
}

export const ChooserButtons = ({onTextPress, onImagePress}: ChooserButtonsProps) => (
  <View style={styles.buttons}>
    {onTextPress && <ChooserButton title={i18n('share.text')} icon={Icons.textShare} onPress={onTextPress} />}
    {onImagePress && (
      <ChooserButton title={i18n('share.image')} icon={Icons.picture} onPress={onImagePress} />
    )}
  </View>
);

const styles = StyleSheet.create({
  body: {alignItems: 'center'},
  image: {width: 100, height: 100, marginBottom: 20},
  message: {marginBottom: 20, fontSize: 14, color: Colors.textDark, textAlign: 'center'},
  buttons: {flexDirection: 'row', gap: Spacing.cards},
  button: {flex: 1},
});
