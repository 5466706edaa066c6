/*
 * Loads the bank's gift card texts and offers them in a bottom sheet opened from a bar on the
 * card. The bar has three looks: a loader while there is neither data nor an error, a button that
 * opens the texts, and a refresh button after a failure. A chosen text goes to the caller, and the
 * sheet closes itself.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Loader} from '../../components/basics/Loader';
import {Touchable} from '../../components/basics/Touchable';
import {showModal} from '../../core/overlays/show';
import {useLoaded} from '../../core/useLoaded';
import {i18n} from '../../i18n/i18n';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {GiftCardTextCategory} from '../../server/services/giftCards';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {readCategories} from './readGiftCards';
import {TextList} from './TextList';

interface TextPickerProps {
  chosen?: string;
  onSelectText: (text: string) => void;
}

/**
 * Kept outside the component, so `useLoaded` gets the same function on every render. An answer
 * that can't be read is turned into a failure by `requireAnswer`, rather than into an empty list.
 */
const loadCategories = async (): Promise<GiftCardTextCategory[]> => {
  const {data} = await Services.getGiftCardCategoriesAndTexts();
  return requireAnswer(readCategories(data.giftCardCategoryDetail));
};

/** Along the upper edge of the card: opens the texts that the bank offers. A card can do without. */
export const TextPicker = ({chosen, onSelectText}: TextPickerProps) => {
  // Loading belongs to the bar and not to the sheet, so the sheet is only opened with texts at
  // hand.
  const {data, error, load} = useLoaded(loadCategories);

  // The promise resolves when the sheet has reported its closing, and `onPress` returns it, so
  // whoever awaits the press waits for as long as the sheet is open.
  const open = (categoryList: GiftCardTextCategory[]) =>
    new Promise<void>(onClose =>
      showModal({
        title: i18n('giftCard.chooseText'),
        bottomSheet: true,
        innerViewPadding: 0,
        useScrollView: false,
        maxHeight: Constants.screenHeight * 0.7,
        // `chosen` is the value at the time of opening. That is enough, because the first choice
        // closes the sheet.
        innerView: sheet => (
          <TextList
            categoryList={categoryList}
            chosen={chosen}
            onSelectText={text => {
              // A second tap while the sheet is sliding away would otherwise replace the text just
              // chosen.
              if (sheet.isClosing()) return;
              onSelectText(text);
              sheet.close();
            }}
          />
        ),
        onClose,
      }),
    );
  const hasFailed = error !== undefined;
  const label = (
    <CustomText maxFontSizeMultiplier={1.2} style={styles.label}>
      {i18n('giftCard.chooseText')}
    </CustomText>
  );
  // There is nothing to press during loading, so a plain `View` takes the place of the button,
  // with the same bar style and label.
  if (!data && !hasFailed)
    return (
      <View style={styles.bar}>
        <Loader loading width={32} height={32} />
        {label}
      </View>
    );
  // With data, a press opens the sheet; without it, the same press tries loading again.
  return (
    <Touchable style={styles.bar} onPress={() => (data ? open(data) : load())}>
      <Icon
        icon={hasFailed ? Icons.refresh : Icons.textShare}
        size={18}
        color={hasFailed ? Colors.failedTextColor : Colors.textDark}
      />
      {label}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.tight,
    minWidth: '45%',
    minHeight: Constants.touchHeight,
    paddingHorizontal: Spacing.cards,
    borderBottomStartRadius: Constants.fieldRadius,
    borderBottomEndRadius: Constants.fieldRadius,
    backgroundColor: Colors.transparentBoldWhite,
  },
  label: {...Typography.row, color: Colors.textDark},
});
