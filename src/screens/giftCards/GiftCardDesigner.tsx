/*
 * Lets the customer compose the look of a gift card and passes the finished design on. Picture,
 * text and colour all live in the values of one form; each picker changes them through the same
 * function, and the preview is drawn from them, so it follows every choice. Pressing the button
 * runs the check, which demands a picture, and only then hands over the design. Text and colour
 * may stay unset.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {GiftCardLoader} from '../../components/basics/GiftCardLoader';
import {FormScreen} from '../../components/forms/FormScreen';
import {ImagePicker} from '../../components/pickers/ImagePicker';
import {useForm} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import type {GiftCardImage} from '../../server/services/giftCards';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {GiftCardPreview, type GiftCardLook} from './GiftCardPreview';
import {TextColorPicker} from './TextColorPicker';
import {TextPicker} from './TextPicker';
import {usePictures} from './usePictures';

export interface GiftCardDesign extends GiftCardLook {
  imageId: GiftCardImage['imageId'];
}

interface GiftCardDesignerProps {
  onDesigned: (design: GiftCardDesign) => void;
}

/**
 * The design while it is being made. Unlike in GiftCardDesign, the picture's id may be missing
 * here.
 */
interface Choice extends GiftCardLook {
  imageId?: GiftCardImage['imageId'];
  /** The default text colour of the chosen picture. */
  defaultColor?: string;
}

/** The customer chooses a picture, a text and its colour, and sees the card. */
export const GiftCardDesigner = ({onDesigned}: GiftCardDesignerProps) => {
  const {pictures, error, retry} = usePictures();
  const form = useForm<Choice>({
    first: {imageId: undefined},
    check: ({imageId}) => ({imageId: imageId === undefined ? i18n('giftCard.chooseImageError') : undefined}),
    // The check has already refused a missing picture; testing again narrows the type to what
    // onDesigned needs. Fields are copied by name so that defaultColor stays out of the design.
    done: chosen =>
      chosen.imageId !== undefined &&
      onDesigned({imageId: chosen.imageId, picture: chosen.picture, text: chosen.text, color: chosen.color}),
  });
  const {picture, text, color, defaultColor} = form.state.values;
  // Merges a partial change into the values, so choosing a text leaves the picture alone. A key
  // that is present with undefined does overwrite: that is how a text can be removed. The recheck
  // comes after the change because the new values are the ones to be judged.
  const choose = (change: Choice) => {
    form.change({values: {...form.state.values, ...change}});
    form.recheck();
  };

  const renderPictures = () => {
    // Pictures that are there take precedence over an error. Picking one also sets the text colour
    // to that picture's default, replacing a colour chosen earlier, and remembers the default for
    // the colour picker.
    if (pictures)
      return (
        <ImagePicker
          imageList={pictures}
          onSelectImage={(address, imageId, itsColor) =>
            choose({picture: address, imageId, color: itsColor, defaultColor: itsColor})
          }
        />
      );
    if (error !== undefined) return <ErrorMessage error={error} onTrayAgainPress={retry} />;
    return (
      <View style={styles.wait}>
        <GiftCardLoader loading height={50} />
        <CustomText style={styles.hint}>{i18n('giftCard.gettingImageData')}</CustomText>
      </View>
    );
  };

  // The hint shows only while there is neither picture nor text, and the colour picker only once
  // there is a text, so the two don't appear together.
  return (
    <FormScreen leadsOn form={form} button={i18n('giftCard.continue')}>
      <GiftCardPreview picture={picture} text={text} color={color}>
        {!picture && text === undefined && (
          <CustomText style={[styles.hint, styles.onCard]}>{i18n('giftCard.CardPreviewInfo')}</CustomText>
        )}
        <TextPicker chosen={text} onSelectText={chosen => choose({text: chosen})} />
        {text !== undefined && (
          <TextColorPicker
            selectedColor={color}
            defaultColor={defaultColor}
            setTextColor={chosen => choose({color: chosen})}
          />
        )}
      </GiftCardPreview>
      <View style={styles.pictures}>{renderPictures()}</View>
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  hint: {...Typography.row, textAlign: 'center', color: Colors.textDark2},
  onCard: {position: 'absolute', bottom: Spacing.groups, width: '100%'},
  wait: {alignItems: 'center'},
  pictures: {marginTop: Spacing.cards},
});
