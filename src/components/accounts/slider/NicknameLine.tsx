/*
 * Shows an owner's name and a nickname in one row, or a spinner while loading. The nickname prop
 * is held in state too, so a ref can replace it without the parent being drawn again.
 */
import {PureComponent} from 'react';
import {ActivityIndicator, Animated, StyleSheet} from 'react-native';
import {i18n} from '../../../i18n/i18n';
import {useNativeDriver} from '../../../platform/animation';
import {Colors} from '../../../theme/Colors';
import {CustomText} from '../../basics/CustomText';

interface NicknameLineProps {
  ownerName?: string;
  nickname?: string;
}

interface State {
  nickname?: string;
  loading: boolean;
}

/**
 * An empty part drops out with its separator: 'Ann' and 'Home' give 'Ann - Home', 'Ann' alone
 * gives 'Ann'.
 */
export const joinNames = ({ownerName, nickname}: NicknameLineProps): string =>
  [ownerName, nickname].filter(Boolean).join(' - ');

export const NameText = ({children}: {children?: string}) => (
  <CustomText resizable={false} numberOfLines={1} style={styles.name}>
    {children}
  </CustomText>
);

/** The owner and the nickname of an account. A new nickname is set by `setNicknameValue` while the line is in sight. */
export class NicknameLine extends PureComponent<NicknameLineProps, State> {
  override state: State = {nickname: this.props.nickname, loading: false};
  private readonly shake = new Animated.Value(0);

  /**
   * Compares the old prop with the new one, not with the state: a nickname set through
   * `setNicknameValue` stays until a different prop arrives.
   */
  override componentDidUpdate({nickname}: NicknameLineProps) {
    if (nickname !== this.props.nickname) this.setState({nickname: this.props.nickname});
  }

  setLoading = (loading: boolean) => this.setState({loading});
  setNicknameValue = (nickname: string) => this.setState({nickname});

  /**
   * Runs 0 to 4, which `render` maps to 5 at 1 and -5 at 3. Both ends mean no shift, so the reset
   * isn't seen; without it the next call would have nowhere to go.
   */
  animate = () =>
    Animated.timing(this.shake, {toValue: 4, useNativeDriver}).start(() => this.shake.setValue(0));

  override render() {
    const {nickname, loading} = this.state;
    const translateX = this.shake.interpolate({
      inputRange: [0, 1, 2, 3, 4],
      outputRange: [0, 5, 0, -5, 0],
      extrapolate: 'clamp',
    });
    return (
      <Animated.View style={[styles.line, {transform: [{translateX}]}]}>
        {loading ? (
          <ActivityIndicator aria-label={i18n('general.pleaseWait')} size={10} color={Colors.darkGray} />
        ) : (
          <NameText>{joinNames({ownerName: this.props.ownerName, nickname})}</NameText>
        )}
      </Animated.View>
    );
  }
}

const styles = StyleSheet.create({
  name: {height: 20, fontSize: 12, lineHeight: 20, color: Colors.textSemiDark},
  line: {height: 20, alignItems: 'flex-start', justifyContent: 'center', pointerEvents: 'none'},
});
