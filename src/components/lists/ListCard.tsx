import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {forText} from '../../theme/forText';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {ReadFirst} from '../basics/ReadFirst';
import {Touchable} from '../basics/Touchable';

export interface CardAction {
  /** A glyph code of `Icons`. */
  icon: string;
  /** The colour of the icon. */
  color?: string;
  title: string;
  /** The action isn't possible for this item. */
  disabled?: boolean;
  /** A press changes something at the bank, without a further question. */
  isFinal?: boolean;
  onPress: () => unknown;
}

interface ListCardProps {
  children: ReactNode;
  /** The colour of the stripe along the edge, for the kind of thing. */
  color?: string;
  /** Opens it. */
  onPress?: () => unknown;
  /** For a card that opens in place: whether it is open. */
  isOpen?: boolean;
  /** What can be done with it. */
  actions?: readonly (CardAction | false)[];
}

/** One thing of a list in which each has actions of its own: white cards on a grey ground. */
export const ListCard = ({children, color, onPress, isOpen, actions = []}: ListCardProps) => {
  const offered = actions.filter(action => action !== false);
  const Row = offered.some(({isFinal}) => isFinal) ? ReadFirst : View;
  return (
    <View style={[styles.card, color !== undefined && [styles.kind, {borderStartColor: color}]]}>
      {onPress ? (
        <Touchable aria-expanded={isOpen} style={styles.content} onPress={onPress}>
          {children}
        </Touchable>
      ) : (
        <View accessible style={styles.content}>
          {children}
        </View>
      )}
      {offered.length > 0 && (
        <Row style={styles.actions}>
          {offered.map(({icon, color: iconColor = Colors.textDark, title, disabled, onPress: act}) => (
            <Touchable
              key={title}
              disabled={disabled}
              style={[styles.action, disabled && styles.disabled]}
              onPress={act}
            >
              <Icon icon={icon} size={18} color={iconColor} />
              <CustomText fontWeight="bold" style={styles.actionText}>
                {title}
              </CustomText>
            </Touchable>
          ))}
        </Row>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginTop: Spacing.cards,
    marginHorizontal: Spacing.edge,
    borderWidth: 1,
    borderColor: Colors.borderDefaultLight,
    borderRadius: 4,
    backgroundColor: Colors.white,
  },
  kind: {borderStartWidth: 4},
  content: {padding: Spacing.edge},
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginHorizontal: Spacing.edge,
    borderTopWidth: 1,
    borderTopColor: Colors.lightDivider,
  },
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.tight,
    minWidth: forText(70),
    minHeight: 44,
  },
  disabled: {opacity: 0.4},
  actionText: {...Typography.row, flexShrink: 1, color: Colors.textDark},
});
