/*
 * Shows a screen frame with its title, search, toolbar, footer and pull area, around a list of
 * rows that can scroll. `render` asks `frameProps` for the settings on each drawing, and these
 * depend on the `variant` prop. Presses and messages from the frame go into the state and come
 * back in the status line. The search view is not part of that state: it is opened and closed
 * through the `frame` ref. Two buttons open the other variants by navigation.
 */
import {createRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomText} from '../../src/components/basics/CustomText';
import type {ScreenViewProps} from '../../src/components/frame/screenView/props';
import {ScreenView} from '../../src/components/frame/screenView/ScreenView';
import {BaseScreen} from '../../src/core/BaseScreen';
import {i18n} from '../../src/i18n/i18n';
import {Colors} from '../../src/theme/Colors';
import {Icons} from '../../src/theme/Icons';

/**
 * Taken from the data, so a field added to every card below is known to the list's render function
 * and search keys without further typing.
 */
type Card = (typeof CARDS)[number];
const CARDS = [
  {name: 'Sara Karimi', pan: '6037991122334455'},
  {name: 'علی رضایی', pan: '6219861234567890'},
  {name: 'Reza Ahmadi', pan: '5892101198765432'},
];
/**
 * Hints are inactive unless told otherwise; only 'all' starts active.
 */
const hint = (name: string, title: string, active = false) => ({name, title, active});

interface Props {
  variant?: 'flat' | 'list';
}

/** The frame with everything that it can hold. */
export class FrameScreen extends BaseScreen<Props, {presses: number; message: string}> {
  /**
   * `setState` merges, so a new count leaves the message alone and a new message leaves the count.
   */
  override state = {presses: 0, message: ''};
  private readonly frame = createRef<ScreenView<Card>>();

  /**
   * Closes an open search view first and leaves the screen only when none is open, so going back
   * from a search takes two steps. With a null ref it leaves at once. It is an arrow property
   * because the flat footer passes it on as a plain function, which would lose `this` otherwise.
   */
  override onBackPress = () => {
    if (this.frame.current?.isSearchViewOpen()) this.frame.current.hideSearchView();
    else this.navigationPop();
  };

  override render() {
    const {presses, message} = this.state;
    return (
      <ScreenView ref={this.frame} {...this.frameProps()}>
        <ScrollView contentContainerStyle={styles.content}>
          <CustomText role="status">{`${presses} ${message}`}</CustomText>
          <CustomButton
            title="Flat"
            onPress={() => this.open('flat', {title: i18n('exceptions.deviceIsNotSafe')})}
          />
          <CustomButton
            title="List"
            onPress={() => this.open('list', {title: i18n('general.search'), isModal: true})}
          />
          {Array.from({length: 12}, (_, row) => (
            <View key={row} style={styles.row}>
              <CustomText>{i18n('general.amount')}</CustomText>
              <CustomText number>{(row + 1) * 1250000}</CustomText>
            </View>
          ))}
        </ScrollView>
      </ScreenView>
    );
  }

  /**
   * Builds one of three sets: 'flat' returns early without title or search view, 'list' searches
   * the cards, and no variant shows hints instead. The last two share everything else, except that
   * pulling down is switched off for 'list'. Must run on each drawing, as `count` holds the
   * current `presses`.
   */
  private frameProps(): ScreenViewProps<Card> {
    const {presses} = this.state;
    // Uses the `presses` of this drawing on purpose: the frame must always call the newest function, or the count
    // stops.
    const count = () => this.setState({presses: presses + 1});
    // Serves both the search text and the pressed hint, so either one replaces the message.
    const say = (message: string) => this.setState({message});
    const search = {icon: Icons.generalMedium.search, tooltip: i18n('general.search'), onPress: this.search};
    // `as const` keeps `style` as the literal 'primary'; it would widen to `string` and no longer
    // fit the footer's button type.
    const confirm = {
      text: i18n('general.confirm'),
      icon: Icons.tick,
      style: 'primary',
      onPress: count,
    } as const;
    if (this.props.variant === 'flat')
      return {
        footerButtonsStyle: 'flat',
        footerButtons: [confirm, {text: i18n('general.cancel'), onPress: this.onBackPress}],
        topBarActionButtons: [search, {icon: Icons.generalMedium.share, onPress: count}],
      };
    // An empty title falls back to the default as well, because of `||`.
    return {
      title: this.props.title || i18n('general.quickSearch'),
      topBarActionButtons: [
        search,
        {icon: Icons.generalMedium.moreVertical, tooltip: i18n('general.advanceSearch'), onPress: count},
      ],
      hasSearchView: true,
      onSearch: say,
      ...(this.props.variant === 'list'
        ? {
            searchList: CARDS,
            searchListSearchableKeys: ['name', 'pan'],
            searchListRenderItem: card => <CustomText style={styles.found}>{card.name}</CustomText>,
          }
        : {
            searchHints: [
              hint('all', i18n('general.all'), true),
              hint('days', i18n('general.days')),
              hint('month', i18n('general.month')),
              hint('year', i18n('general.year')),
              hint('number', i18n('general.number')),
              hint('note', i18n('general.note')),
            ],
            onHintPress: say,
          }),
      subTitle: i18n('general.inquiryError'),
      subTitleIcon: Icons.date,
      topToolbarButtons: [
        {icon: Icons.ascending, accessibilityLabel: 'sort', onPress: count},
        {icon: Icons.filter, accessibilityLabel: 'filter', disabled: true},
      ],
      footerButtons: [
        confirm,
        {text: i18n('general.save'), icon: Icons.share, onPress: count, disable: true},
      ],
      footerButtonsAlign: 'space-between',
      pullable: this.props.variant !== 'list',
      pullableView: <CustomText style={styles.pull}>{i18n('general.search')}</CustomText>,
      onPullDown: this.search,
    };
  }

  /**
   * Reaches the frame only when called, so it can be handed out while the ref is still null. It
   * serves the search button and, outside the flat variant, also the pull down.
   */
  private readonly search = () => this.frame.current?.showSearchView();

  /**
   * `passProps` comes after the spread, so the variant wins over any `passProps` in the options.
   * The flat screen gets a title here, but `frameProps` does not hand it to the frame for that
   * variant.
   */
  private open(variant: Props['variant'], options: Parameters<typeof this.navigateTo>[1]) {
    this.navigateToMenuScreen('kolva-mobileApp.frame', {...options, passProps: {variant}});
  }
}

const styles = StyleSheet.create({
  content: {padding: 10},
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray,
  },
  found: {padding: 20},
  pull: {color: Colors.textSemiDark},
});
