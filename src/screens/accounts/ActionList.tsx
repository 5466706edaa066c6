import {use} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {PulledScrollContext} from '../../components/frame/screenView/PullDownView';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Typography} from '../../theme/Typography';

export interface AccountAction {
  /** A glyph code of `Icons`. */
  icon: string;
  text: string;
  onPress: () => unknown;
  disabled?: boolean;
}

const ActionRow = ({icon, text, onPress, disabled}: AccountAction) => (
  <Touchable disabled={disabled} style={[styles.row, disabled && styles.disabled]} onPress={onPress}>
    <View style={styles.icon}>
      <Icon icon={icon} size={25} color={CustomerColors.primary} />
    </View>
    <View style={styles.label}>
      <CustomText style={styles.text}>{text}</CustomText>
    </View>
  </Touchable>
);

/** What can be done with the account in view. */
export const ActionList = ({actions}: {actions: readonly AccountAction[]}) => (
  <ScrollView
    {...use(PulledScrollContext)}
    bounces={false}
    showsVerticalScrollIndicator={false}
    style={styles.window}
    contentContainerStyle={styles.list}
  >
    {actions.map(action => (
      <ActionRow key={action.icon} {...action} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  window: {flex: 1},
  list: {paddingTop: 5, paddingBottom: 15, paddingHorizontal: 15},
  row: {flexDirection: 'row', minHeight: 70},
  disabled: {opacity: 0.4},
  icon: {width: 50, alignItems: 'center', justifyContent: 'center'},
  label: {flex: 1, justifyContent: 'center', borderBottomWidth: 1, borderColor: Colors.lightDivider},
  text: Typography.choice,
});
