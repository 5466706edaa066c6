import {Component} from 'react';
import {StyleSheet, View} from 'react-native';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {eventEmitter} from '../../store/eventEmitter';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';

export interface ActionListItem {
  text: string;
  /** A glyph code of `Icons`. */
  icon?: string;
  /** Required unless the row is `active` or `disabled`. */
  onPress?: () => unknown;
  badgeCount?: number;
  /** The current choice: it has a tick and can't be pressed. */
  active?: boolean;
  disabled?: boolean;
  /** The colour of label and icon. */
  color?: string;
}

interface ActionListModalProps {
  actionList?: readonly ActionListItem[];
}

/** Opens a sheet of actions at the lower edge. `readActions` is called each time the sheet is drawn. */
const openActions = (
  readActions: () => readonly ActionListItem[],
  keepSheet?: (sheet: OpenModal) => void,
): void => {
  let isChosen = false;
  const choose = (sheet: OpenModal, {onPress}: ActionListItem) => {
    if (isChosen) return;
    isChosen = true;
    sheet.close();
    // Wait until the sheet has begun to close. If something else opens meanwhile, such as the lock of whoever leaves the
    // app, the action must not come on top of it.
    let isWanted = true;
    const others = eventEmitter.addListener('sheet-opens', () => (isWanted = false));
    setTimeout(() => {
      others.remove();
      if (isWanted) onPress?.();
    }, 150);
  };
  showModal({
    bottomSheet: true,
    title: i18n('general.more'),
    headerVisible: false,
    innerViewPadding: 0,
    maxHeight: (Constants.screenHeight * 2) / 3,
    innerView: sheet => {
      keepSheet?.(sheet);
      return (
        <View style={styles.list}>
          <View style={styles.grip} />
          {readActions().map((action, index) => (
            <Row key={index} {...action} onPress={() => choose(sheet, action)} />
          ))}
        </View>
      );
    },
  });
};

export const showActions = (actions: readonly ActionListItem[]): void => openActions(() => actions);

/** Like `showActions`, for a caller that changes the actions or closes the sheet while it is open. */
export class ActionListModal extends Component<ActionListModalProps> {
  private actions = this.props.actionList ?? [];
  private sheet?: OpenModal;

  show = () =>
    openActions(
      () => this.actions,
      sheet => {
        this.sheet = sheet;
      },
    );

  hide = () => this.sheet?.close();

  /** An open sheet shows the new actions the next time it is drawn. */
  setActionList = (actions: readonly ActionListItem[]) => {
    this.actions = actions;
  };

  override render() {
    return null;
  }
}

const Row = ({
  text,
  icon,
  onPress,
  badgeCount = 0,
  active,
  disabled,
  color = Colors.textDark,
}: ActionListItem) => (
  <Touchable
    disabled={disabled || active}
    accessibilityState={{selected: active}}
    style={styles.row}
    onPress={() => onPress?.()}
  >
    {icon && <Icon icon={icon} size={23} color={disabled ? Colors.darkGray : color} style={styles.icon} />}
    <CustomText style={[styles.text, {color}]}>{text}</CustomText>
    {active && <Icon icon={Icons.tick} size={15} color={Colors.textDark} />}
    {badgeCount !== 0 && (
      <View style={styles.badge}>
        <CustomText fontWeight="bold" resizable={false} style={styles.count}>
          {badgeCount}
        </CustomText>
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  list: {paddingBottom: 50},
  grip: {
    alignSelf: 'center',
    width: 50,
    height: 5,
    marginVertical: 10,
    borderRadius: 2.5,
    backgroundColor: Colors.lightGray,
  },
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingHorizontal: Spacing.edge},
  icon: {marginEnd: 15},
  text: {flex: 1, fontSize: 13},
  badge: {
    minWidth: 20,
    height: 20,
    marginStart: Spacing.tight,
    paddingHorizontal: 4,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.textDark2,
  },
  count: {fontSize: 10, lineHeight: 20, color: Colors.white},
});
