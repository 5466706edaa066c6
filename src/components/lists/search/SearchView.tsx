/*
 * Draws a search field that slides in from above, filters the records it holds and reports what is
 * typed. An owner opens and closes it with `show` and `hide`. `isOpen` changes at once, while
 * `drawn` and `leaving` in the state follow the animations, so the callbacks at an animation's end
 * check `isOpen` before they act. Typing runs through `search`, which filters with `searchRecords`
 * and then calls `onSearch`. Records and chips are taken from the props once, at construction;
 * `setSearchList` and `setHints` replace them later.
 */
import {createRef, PureComponent, type ReactNode} from 'react';
import {Animated, StyleSheet, TextInput, View} from 'react-native';
import type {SearchHint} from '../../../core/overlays/modalOptions';
import {i18n} from '../../../i18n/i18n';
import {Coverable, moveFocusTo} from '../../../platform/reach';
import {alignInput} from '../../../platform/textAlignment';
import {eventEmitter} from '../../../store/eventEmitter';
import {isRtl} from '../../../store/screenInView';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {Fonts} from '../../../theme/Fonts';
import {Icons} from '../../../theme/Icons';
import {toSearchText} from '../../../util/texts';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';
import {glide} from '../../basics/motion';
import {Touchable} from '../../basics/Touchable';
import {TagList} from '../../inputs/TagList';
import {CustomList} from '../CustomList';
import {searchRecords} from './searchRecords';

interface SearchViewProps<Row extends object> {
  /**
   * Also read out as the name of the panel and of the field. Falls back to the general search
   * text.
   */
  placeholder?: string;
  /** Chips for a quick search. */
  hints?: readonly SearchHint[];
  /** If set, the overlay fills the screen and lists the matching records. */
  searchList?: readonly Row[];
  /**
   * Without it the rows of the results are empty.
   */
  searchListRenderItem?: (row: Row) => ReactNode;
  /**
   * The fields of a record that are compared with the query; `name` alone if absent.
   */
  searchListSearchableKeys?: readonly string[];
  onHintPress?: (name: string) => void;
  /** Called when it begins to close. */
  onHide?: () => void;
  /**
   * Gets the query after `toSearchText` and trimmed, on typing only: neither `clear` nor a pressed
   * chip calls it.
   */
  onSearch?: (query: string) => void;
}

interface State<Row> {
  /** True while it is open, opening or closing. */
  drawn: boolean;
  /** True while it closes: nothing can be pressed then. */
  leaving: boolean;
  /**
   * Exactly what was typed, so that the field doesn't change under the customer's hands.
   */
  text: string;
  /** The records listed. */
  found: readonly Row[];
}

/** A search field that comes down over a screen or sheet, with chips and results when there are any. */
export class SearchView<Row extends object = object> extends PureComponent<SearchViewProps<Row>, State<Row>> {
  override state: State<Row> = {drawn: false, leaving: false, text: '', found: this.props.searchList ?? []};
  /**
   * Not in the state, because `show`, `hide` and the ends of their animations need the latest
   * value before the next render.
   */
  private isOpen = false;
  /**
   * A later change of the `searchList` prop doesn't reach this copy. The prop itself still decides
   * on the layout and on what gets the focus.
   */
  private records = this.props.searchList ?? [];
  private hints = this.props.hints ?? [];
  private readonly visibility = new Animated.Value(0);
  /**
   * 0 is out of sight above the edge, 1 is at rest.
   */
  private readonly position = new Animated.Value(0);
  private readonly panel = createRef<View>();
  private readonly field = createRef<TextInput>();
  private readonly tags = createRef<TagList>();

  isSearchViewOpen = () => this.isOpen;

  /**
   * May be called while it still closes: `leaving` is taken back and both values glide on to 1
   * from where they are.
   */
  show = () => {
    if (this.isOpen) return;
    this.isOpen = true;
    eventEmitter.emit('sheet-opens');
    this.setState({drawn: true, leaving: false});
    Animated.parallel([glide(this.visibility, 1, 300), glide(this.position, 1, 200)]).start(() => {
      // `hide` may have been called before this animation ended; a closing field must not take the
      // focus.
      if (!this.isOpen) return;
      // With a list of records, don't focus the field: its keyboard would cover them.
      if (this.props.searchList) moveFocusTo(this.panel.current);
      else this.field.current?.focus();
    });
  };

  /**
   * A second call while it closes does nothing, so `onHide` is called once for each opening. While
   * `onHide` runs, `isSearchViewOpen` still returns true.
   */
  hide = () => {
    if (!this.isOpen) return;
    this.props.onHide?.();
    this.isOpen = false;
    this.setState({leaving: true});
    Animated.parallel([glide(this.visibility, 0, 300), glide(this.position, 0, 500)]).start(() => {
      // Opened again in the meantime: it must stay drawn and keep its text.
      if (this.isOpen) return;
      this.setState({drawn: false});
      // Another list may be searched next.
      if (this.props.searchList) this.clear();
    });
  };

  /** Empties the field; `onSearch` isn't told. */
  clear = () => this.setState({text: '', found: this.records});

  /**
   * The chips exist only while the view is drawn. The field keeps them for the next drawing, and
   * the ref updates a list that is already there. The row for them is drawn only if the `hints`
   * prop is set.
   */
  setHints = (hints: readonly SearchHint[] = []) => {
    this.hints = hints;
    this.tags.current?.setTagList(hints);
  };

  /**
   * Keeps the query: with "ali" in the field, the new records are filtered by "ali" at once. The
   * updater form reads the latest text, even if another change of it is still waiting.
   */
  setSearchList = (records: readonly Row[] = []) => {
    this.records = records;
    this.setState(({text}) => ({found: this.find(text)}));
  };

  override render() {
    if (!this.state.drawn) return null;
    const {searchList, hints, placeholder = i18n('general.search')} = this.props;
    // How far up the panel starts: a whole screen if it fills one, else enough for its height with
    // or without chips. With chips, a position of 0.5 gives a `translateY` of -75.
    const hiddenOffset = searchList ? -Constants.screenHeight : hints ? -150 : -110;
    const translateY = this.position.interpolate({inputRange: [0, 1], outputRange: [hiddenOffset, 0]});
    return (
      <Coverable covered={this.state.leaving} pointerEvents="box-none" style={styles.place}>
        <Animated.View
          ref={this.panel}
          accessibilityRole="search"
          accessibilityLabel={placeholder}
          tabIndex={-1}
          style={[
            styles.panel,
            searchList && styles.filling,
            {opacity: this.visibility, transform: [{translateY}]},
          ]}
        >
          <View style={[styles.block, !hints && styles.withoutHints, searchList && styles.raised]}>
            <View style={styles.inputRow}>
              <Touchable accessibilityLabel={i18n('general.close')} style={styles.close} onPress={this.hide}>
                <Icon icon={Icons.upSmall} size={25} color={Colors.textDark} />
              </Touchable>
              <TextInput
                ref={this.field}
                value={this.state.text}
                onChangeText={this.search}
                placeholder={placeholder}
                accessibilityLabel={placeholder}
                placeholderTextColor={Colors.textDark2}
                // The whole placeholder is in sight.
                maxFontSizeMultiplier={1.3}
                returnKeyType="search"
                returnKeyLabel={i18n('general.search')}
                onSubmitEditing={searchList ? undefined : this.hide}
                style={[
                  styles.field,
                  {textAlign: alignInput('start')},
                  isRtl() && {fontFamily: Fonts.KolvaFontRegularFarsiNumber},
                ]}
              />
            </View>
            {hints && (
              <View style={styles.hints}>
                <CustomText fontWeight="bold" style={styles.hintsTitle}>
                  {`${i18n('general.quickSearch')}:`}
                </CustomText>
                <TagList ref={this.tags} tagList={this.hints} onTagPress={this.onHintPress} />
              </View>
            )}
          </View>
          {searchList && this.renderResults()}
          {searchList && <View style={styles.foot} />}
        </Animated.View>
      </Coverable>
    );
  }

  private renderResults() {
    return (
      <CustomList
        data={this.state.found}
        renderItem={this.renderRow}
        keyExtractor={(_, index) => String(index)}
        // The rows are as high as their screen draws them.
        getItemLayout={undefined}
        loading={false}
        // Without records and chips there is nothing to find yet: they may still be loading.
        emptyMessage={this.records.length > 0 || this.hints.length > 0 ? i18n('messages.noItemToShow') : ''}
        removeClippedSubviews={false}
      />
    );
  }

  private readonly renderRow = ({item}: {item: Row}) => <>{this.props.searchListRenderItem?.(item)}</>;

  /**
   * The list is filtered by the text as typed; only the parent gets the converted one.
   */
  private readonly search = (text: string) => {
    this.setState({text, found: this.find(text)});
    this.props.onSearch?.(toSearchText(text).trim());
  };

  private find(text: string): readonly Row[] {
    return searchRecords(this.records, this.props.searchListSearchableKeys ?? ['name'], text);
  }

  /**
   * Marks the pressed chip in copies, as the hints given by the parent are read-only. `clear`
   * comes before the parent's callback: if that calls `setSearchList`, the new records are
   * filtered by the empty text and not by the former query.
   */
  private readonly onHintPress = (name: string) => {
    this.hints = this.hints.map(hint => ({...hint, active: hint.name === name}));
    this.clear();
    this.props.onHintPress?.(name);
  };
}

/**
 * `raised` needs its `zIndex`: the results come later in the tree and would be painted over its
 * shadow.
 */
const styles = StyleSheet.create({
  place: {...StyleSheet.absoluteFill, zIndex: 10},
  panel: {
    width: '100%',
    backgroundColor: Colors.white,
    outlineStyle: 'solid',
    outlineWidth: 0,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.14)',
  },
  filling: {height: '100%'},
  /** Goes on below the edge, behind the home indicator. */
  foot: {position: 'absolute', top: '100%', width: '100%', height: 100, backgroundColor: Colors.white},
  block: {width: '100%', paddingTop: 10, backgroundColor: Colors.white},
  withoutHints: {paddingBottom: 10},
  raised: {zIndex: 1, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)'},
  inputRow: {
    flexDirection: 'row',
    minHeight: 50,
    marginHorizontal: 15,
    borderRadius: 5,
    backgroundColor: Colors.gray,
  },
  close: {width: 44, alignItems: 'center', justifyContent: 'center'},
  field: {
    flex: 1,
    minWidth: 0,
    // The caret shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    paddingHorizontal: 15,
    fontFamily: Fonts.KolvaFontRegular,
    fontSize: 14,
    color: Colors.textDark,
  },
  hints: {flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingStart: 15},
  hintsTitle: {flexShrink: 0, marginEnd: 10, fontSize: 11},
});
