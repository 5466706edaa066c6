import {Component} from 'react';
import {Animated, ScrollView, StyleSheet, View} from 'react-native';
import {getContainerHeight} from '../../core/safeArea';
import {getChangeLines} from '../../core/update/prompt';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Loader} from '../basics/Loader';

interface ListItemsProps {
  update: UpdateInfo;
}

/** Height of the other parts of the prompt. */
const OTHER_PARTS = 350;

/** Lists what has changed. It can be folded, to make room for the download. */
export class ListItems extends Component<ListItemsProps, {lines?: string[]}> {
  override state: {lines?: string[]} = {};
  private readonly openHeight = getContainerHeight() - OTHER_PARTS;
  private readonly maxHeight = new Animated.Value(this.openHeight);

  override componentDidMount() {
    void getChangeLines(this.props.update).then(lines => this.setState({lines}));
  }

  closeListContainer = () => this.resize(0);
  openListContainer = () => this.resize(this.openHeight);

  override render() {
    const {lines} = this.state;
    return (
      <Animated.View style={{maxHeight: this.maxHeight}}>
        <ScrollView contentContainerStyle={styles.content}>
          {lines ? (
            lines.map((line, index) => (
              <View key={index} style={styles.row}>
                <Icon icon={Icons.ellipse} size={7} color={CustomerColors.primary} style={styles.bullet} />
                <CustomText style={styles.line}>{line}</CustomText>
              </View>
            ))
          ) : (
            <View style={styles.loader}>
              <Loader loading width={60} height={40} />
            </View>
          )}
        </ScrollView>
      </Animated.View>
    );
  }

  private resize(toValue: number) {
    // The native driver can't animate heights.
    Animated.timing(this.maxHeight, {toValue, duration: 500, useNativeDriver: false}).start();
  }
}

const styles = StyleSheet.create({
  content: {paddingVertical: 8, paddingHorizontal: Spacing.edge},
  row: {flexDirection: 'row', paddingVertical: 3},
  /** Puts the bullet at the middle of the first line. */
  bullet: {marginTop: 9, marginEnd: 10},
  line: {...Typography.text, flex: 1, color: Colors.textDark2},
  loader: {alignItems: 'center'},
});
