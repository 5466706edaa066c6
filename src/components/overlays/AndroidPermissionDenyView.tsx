import {StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';

interface AndroidPermissionDenyViewProps {
  accessInfoText?: string;
  /** A glyph code of `Icons`, as the other icons are. */
  noAccessImg?: string;
  backText?: string;
  backIcon?: string;
  onBackClick?: () => unknown;
  allowAccessText?: string;
  /** Default: `noAccessImg`. */
  permissionAccessIcon?: string;
  onCheckPermissionClick?: () => unknown;
  /** The system doesn't let the app ask again: hides the button. */
  checkPermissionDisable?: boolean;
  accessPermisionBtnsOpacity?: number;
}

const Action = ({icon, text, onPress}: {icon?: string; text?: string; onPress?: () => unknown}) => (
  <Touchable style={styles.action} onPress={() => onPress?.()}>
    <Icon icon={icon} size={20} color={CustomerColors.primary} />
    <CustomText style={styles.actionText}>{text}</CustomText>
  </Touchable>
);

/** Lies over a camera view or a list of contacts that the customer hasn't allowed. */
export const AndroidPermissionDenyView = ({
  accessInfoText,
  noAccessImg,
  backText = i18n('general.back'),
  backIcon = Icons.menu,
  onBackClick,
  allowAccessText,
  permissionAccessIcon = noAccessImg,
  onCheckPermissionClick,
  checkPermissionDisable = false,
  accessPermisionBtnsOpacity = 1,
}: AndroidPermissionDenyViewProps) => (
  <View style={styles.panel}>
    <Icon icon={noAccessImg} size={50} color={Colors.lightGray} />
    <CustomText style={styles.info}>{accessInfoText}</CustomText>
    <View style={styles.divider} />
    <View style={[styles.actions, {opacity: accessPermisionBtnsOpacity}]}>
      <Action icon={backIcon} text={backText} onPress={onBackClick} />
      {!checkPermissionDisable && (
        <Action icon={permissionAccessIcon} text={allowAccessText} onPress={onCheckPermissionClick} />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    zIndex: 1,
    width: '100%',
    minHeight: 210,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  info: {paddingHorizontal: 20, textAlign: 'center'},
  divider: {width: '90%', height: 2, marginTop: 30, backgroundColor: Colors.divider},
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'stretch',
    justifyContent: 'space-evenly',
    // On a narrow phone they stand closer together: a second line would be cut off.
    columnGap: 20,
    margin: 10,
  },
  action: {flexDirection: 'row', alignItems: 'center', minHeight: 44},
  actionText: {flexShrink: 1, marginStart: 5},
});
