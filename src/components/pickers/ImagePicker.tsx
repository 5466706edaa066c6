/*
 * Shows pictures on pages of four that are swiped sideways, with a dot for each page, and reports
 * the picture that is pressed. The choice is kept here as a place in the entire list, and the
 * parent hears of it only through onSelectImage. The measured width of the scroll view sets the
 * width of the pages, and the scroll offset decides which dot is lit.
 */
import {useState} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {Directed} from '../../platform/layoutDirection/Directed';
import type {GiftCardImage} from '../../server/services/giftCards';
import {isRtl} from '../../store/screenInView';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {localizeNumbers} from '../../util/digits';
import {Touchable} from '../basics/Touchable';

interface ImagePickerProps {
  imageList: readonly GiftCardImage[];
  /** Gets the picture as a "data:" address. */
  onSelectImage: (
    picture: string,
    imageId: GiftCardImage['imageId'],
    defaultColor: GiftCardImage['defaultColor'],
  ) => void;
}

/**
 * Matches the page style, which has room for two rows of two cells; one can't change without the
 * other.
 */
const PAGE_SIZE = 4;
/**
 * Two cells side by side take 88 % of the screen's width.
 */
const CELL = {width: Constants.screenWidth * 0.44, height: Constants.screenHeight * 0.16};

/**
 * The prefix is added here, so file has to be bare base64.
 */
const toAddress = ({file}: GiftCardImage) => `data:image/png;base64,${file}`;

/** Pictures on pages that are swiped, of which one can be chosen. */
export const ImagePicker = ({imageList, onSelectImage}: ImagePickerProps) => {
  // Counts through the entire list, not within a page, and is undefined until the first press. The
  // mark belongs to a place, so it relies on the list keeping its order.
  const [chosen, setChosen] = useState<number>();
  // The screen's width serves until the layout has been measured. Paging stops at multiples of the
  // scroll view's own width, so a page of another width would come to rest out of line.
  const [width, setWidth] = useState(Constants.screenWidth);
  // The page nearest to the scroll offset: at a width of 400, an offset of 190 rounds to page 0
  // and one of 210 to page 1.
  const [inView, setInView] = useState(0);
  // Holds the index of the first picture of each page: nine pictures give 0, 4 and 8, and an empty
  // list gives no page and no dot.
  const pages = Array.from({length: Math.ceil(imageList.length / PAGE_SIZE)}, (_, page) => page * PAGE_SIZE);

  // Expects the index in the entire list, which the caller makes from the page's first index and
  // the place on it. The second picture of the page that starts at 4 has index 5 and is labelled
  // 6.
  const renderImage = (image: GiftCardImage, index: number) => (
    <View key={image.imageId} style={styles.cell}>
      <Touchable
        accessibilityRole="radio"
        accessibilityLabel={localizeNumbers(index + 1)}
        aria-checked={index === chosen}
        style={[styles.frame, index === chosen && styles.chosen]}
        onPress={() => {
          setChosen(index);
          // Pressing the chosen picture again reports it once more; no press takes the choice
          // back.
          onSelectImage(toAddress(image), image.imageId, image.defaultColor);
        }}
      >
        <Image source={{uri: toAddress(image)}} resizeMode="cover" style={styles.image} />
      </Touchable>
    </View>
  );
  return (
    // The pages are laid out from left to right in every language; their content follows the language again.
    <Directed rtl={false}>
      <ScrollView
        role="radiogroup"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
        onScroll={({nativeEvent: {contentOffset, layoutMeasurement}}) =>
          setInView(Math.round(contentOffset.x / layoutMeasurement.width))
        }
      >
        {pages.map(first => (
          <View key={first} style={{width}}>
            <Directed rtl={isRtl()} style={styles.page}>
              {imageList
                .slice(first, first + PAGE_SIZE)
                .map((image, place) => renderImage(image, first + place))}
            </Directed>
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {pages.map((first, page) => (
          <View key={first} style={[styles.dot, page === inView && styles.dotInView]} />
        ))}
      </View>
    </Directed>
  );
};

/**
 * The chosen frame grows from 85 % to its whole cell. The cell itself keeps its size, so the
 * pictures around it don't move.
 */
const styles = StyleSheet.create({
  page: {alignSelf: 'center', flexWrap: 'wrap', width: CELL.width * 2, height: CELL.height * 2},
  cell: {...CELL, alignItems: 'center', justifyContent: 'center'},
  frame: {
    width: '85%',
    height: '85%',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.lightDivider,
    borderRadius: 5,
  },
  chosen: {width: '100%', height: '100%'},
  image: {
    width: '100%',
    height: '100%',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.lightGray,
    borderRadius: 5,
  },
  dots: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 50},
  dot: {width: 10, height: 10, margin: 5, borderRadius: 5, backgroundColor: Colors.lightGray},
  dotInView: {backgroundColor: Colors.orange},
});
