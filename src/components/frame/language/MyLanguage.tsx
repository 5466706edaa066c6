/*
 * Shows a date beside a button, and hands the choice itself to `ChangeLanguageModal`. That
 * component draws nothing in the row; the button reaches it through a ref and calls its `show`,
 * which reads the languages at that moment.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {i18n} from '../../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {Icons} from '../../../theme/Icons';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {Formats, toLocaleDate} from '../../../util/dateFormats';
import {ChangeLanguageModal} from './ChangeLanguageModal';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';
import {Touchable} from '../../basics/Touchable';

/** Today's date and the choice of the language, over the top of the view that holds them. */
export const MyLanguage = () => {
  const languages = useRef<ChangeLanguageModal>(null);
  // Has to stay below the hook, which must run at every render. Only a list of exactly one
  // language hides the row, date included: while no list is stored the length is undefined, and
  // the row is drawn.
  if (GlobalStore.get(KEYS.AVAILABLE_LANGUAGES)?.length === 1) return null;
  return (
    <View style={styles.row} pointerEvents="box-none">
      <CustomText maxFontSizeMultiplier={1.3} style={styles.date}>
        {toLocaleDate(new Date(), Formats.simpleDate3)}
      </CustomText>
      <Touchable
        accessibilityLabel={AccessibilityLabels.LANGUAGE_SETTINGS_BUTTON}
        accessibilityHint={i18n('login.changeLanguage')}
        style={styles.button}
        onPress={() => languages.current?.show()}
      >
        <Icon icon={Icons.generalMedium.language} size={25} color={Colors.textDark} />
      </Touchable>
      <ChangeLanguageModal ref={languages} />
    </View>
  );
};

/**
 * The row lies over its surroundings and takes no room in the layout. The width of the date is
 * worked out once, when the module loads: a screen 360 wide gives 360 / 2 - 45 = 135.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 0,
    zIndex: 1,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  /** Clear of the emblem in the middle. */
  date: {
    maxWidth: Constants.screenWidth / 2 - 45,
    flexShrink: 1,
    marginStart: 10,
    fontSize: 12,
    color: Colors.textDark,
  },
  button: {width: 50, height: 50, alignItems: 'center', justifyContent: 'center'},
});
