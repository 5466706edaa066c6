/*
 * Shows chips in a row that scrolls sideways. The list is copied from the props into the state
 * once. After that it changes by a press, which moves the active mark and tells the owner, or by
 * `setTagList`, which replaces the list and tells nobody.
 */
import {Component} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import type {SearchHint} from '../../core/overlays/modalOptions';
import {Colors} from '../../theme/Colors';
import {CustomText} from '../basics/CustomText';
import {Touchable} from '../basics/Touchable';

interface TagListProps {
  tagList: readonly SearchHint[];
  /** A chip has become the active one. */
  onTagPress: (name: string) => void;
}

/** A row of chips of which one is active. */
export class TagList extends Component<TagListProps, {tags: readonly SearchHint[]}> {
  /**
   * Only the first `tagList` counts; a new one in the props is not taken over.
   */
  override state = {tags: this.props.tagList};

  setTagList = (tags: readonly SearchHint[]) => this.setState({tags});

  /**
   * The active chip is disabled, so it can't be reported twice in a row. `name` is the key and
   * must be unique.
   */
  override render() {
    return (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.row}
      >
        {this.state.tags.map(({name, title, active}) => (
          <Touchable
            key={name}
            disabled={active}
            accessibilityState={{selected: active}}
            style={styles.touchArea}
            onPress={() => this.activate(name)}
          >
            <CustomText style={[styles.chip, active && styles.active]}>{title}</CustomText>
          </Touchable>
        ))}
      </ScrollView>
    );
  }

  /**
   * Makes new objects, so the owner's list stays unchanged. With "a" active, pressing "b" gives
   * "a" false and "b" true.
   */
  private activate(name: string) {
    this.setState(({tags}) => ({tags: tags.map(tag => ({...tag, active: tag.name === name}))}));
    this.props.onTagPress(name);
  }
}

const styles = StyleSheet.create({
  row: {alignItems: 'center'},
  touchArea: {minHeight: 44, justifyContent: 'center', marginEnd: 5},
  chip: {
    paddingHorizontal: 15,
    paddingVertical: 7,
    borderRadius: 25,
    overflow: 'hidden',
    fontSize: 11,
    backgroundColor: Colors.gray,
    color: Colors.textDark2,
  },
  active: {backgroundColor: Colors.textDark2, color: Colors.white},
});
