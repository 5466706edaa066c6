import {Component, type ReactElement} from 'react';
import {Pressable, View, type ImageRequireSource, type ViewStyle} from 'react-native';
import {i18n} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import {isRtl} from '../../../store/screenInView';
import {Colors} from '../../../theme/Colors';
import {vibrate} from '../../../util/VibrationUtil';
import {Loader} from '../../basics/Loader';
import {Carousel} from './Carousel';
import {EmptySliderItem} from './EmptySliderItem';
import type {FooterProps} from './footer';
import {entryAt, placeOf, startPlace} from './positions';
import type {RotatableItem} from './RotatableItem';
import {SliderStyles} from './SliderStyles';

export type ItemSliderProps<Item> = FooterProps<[item: Item]> & {
  loading?: boolean;
  loadingColor?: 'dark' | 'light';
  /** The list is empty because it couldn't be loaded. */
  error?: boolean;
  /** Draws faces that turn over instead of faces with a bar under them. */
  rotatable?: boolean;
  /** Finds the item to open at, which the customer has chosen or added before. Without it, the first is in the middle. */
  opensAt?: (item: Item) => boolean;
  /** Called with the item in the middle: at first, and whenever it changes. */
  onSnapToItem?: (item: Item) => void;
};

interface Empty {
  image: ImageRequireSource;
  message: TextKey;
  errorMessage: TextKey;
}

/**
 * The customer's cards or deposits side by side. The positions that callers get are only for passing back: they aren't
 * indices of `getSliderData()`, which `resolveTrueIndex` converts to positions.
 */
export abstract class ItemSlider<
  Item extends object,
  Face extends RotatableItem<object>,
  Props extends ItemSliderProps<Item>,
> extends Component<Props> {
  /** The caller's own records, in the order of `getSliderData()`. */
  protected items: Item[] = [];
  protected balanceUpdated = false;
  private readonly faces = new Map<string, Face>();
  private carousel: Carousel | null = null;
  /** The item that `onSnapToItem` was last called with. */
  private reported?: Item;
  /** The key of the item whose nickname is being saved: the customer may have moved to another item since. */
  private renamed?: string;

  protected abstract readonly empty: Empty;
  protected abstract keyOf(item: Item): string;
  /** The caller's list, sorted so that the item to show first comes last. */
  protected abstract sortedItems(): Item[];
  protected abstract isListOutdated(): boolean;
  protected abstract startPosition(): number | undefined;
  protected abstract renderFace(item: Item): ReactElement;

  override componentDidUpdate() {
    // After a change of the list, another item may be in the middle.
    const {carousel, reported} = this;
    if (!carousel || reported === undefined) return;
    const item = this.centredItem();
    if (!item || item === reported) return;
    // Stay at the item that the customer was looking at, even if others were added before it. While a finger moves the
    // list, that isn't possible: then it is the item that has come there.
    const place = this.findPlace(other => this.keyOf(other) === this.keyOf(reported));
    if (carousel.isAtRest && place !== undefined) carousel.showAt(place);
    this.report();
  }

  getSliderData = (): Item[] => this.items;
  getCurrentSliderIndex = (): number => placeOf(this.carousel?.place ?? 0, this.items.length);
  getFirstIndex = (): number => placeOf(0, this.items.length);
  getLastIndex = (): number => placeOf(this.items.length - 1, this.items.length);
  resolveTrueIndex = (position: number): number => entryAt(position, this.items.length);

  snapToItem = (position: number) => this.carousel?.scrollTo(placeOf(position, this.items.length));
  snapToFirstIndex = () => this.snapToItem(this.getFirstIndex());
  snapToLastIndex = () => this.snapToItem(this.getLastIndex());

  /** While true, the order stays as it is; changed balances show all the same. */
  setBalanceUpdated = (updated: boolean) => {
    this.balanceUpdated = updated;
  };

  /**
   * With true, later calls about a nickname apply to the item that is in the middle now, even if the customer moves on.
   */
  setNicknameLoading = (loading: boolean) => {
    const centred = this.centredItem();
    if (loading) this.renamed = centred && this.keyOf(centred);
    this.renamedFace()?.setNicknameLoading(loading);
  };

  override render() {
    const {loading, loadingColor, error, itemFooterView} = this.props;
    if (this.isListOutdated()) this.items = isRtl() ? this.sortedItems() : this.sortedItems().reverse();
    return (
      <View style={SliderStyles.sliderContainer(Boolean(itemFooterView))}>
        {loading ? (
          <Loader loading color={loadingColor} />
        ) : this.items.length > 0 ? (
          this.renderCarousel()
        ) : (
          <EmptySliderItem
            image={this.empty.image}
            message={i18n(error ? this.empty.errorMessage : this.empty.message)}
            textColor={error ? Colors.failedTextColorLight : Colors.textDark}
          />
        )}
      </View>
    );
  }

  protected itemAt = (position: number): Item | undefined => this.items[this.resolveTrueIndex(position)];

  protected faceOf(item: Item | undefined): Face | undefined {
    return item && this.faces.get(this.keyOf(item));
  }

  protected centredItem(): Item | undefined {
    return this.itemAt(this.getCurrentSliderIndex());
  }

  protected turnAllBack = () => this.faces.forEach(face => face.rotateBackCard());

  protected showNickname = (nickname: string) => {
    const face = this.renamedFace();
    face?.setNicknameValue(nickname);
    face?.animateNickname();
  };

  /** The `ref` of a face that turns over. */
  protected keepFace = (item: Item) => (face: Face | null) => {
    if (face) this.faces.set(this.keyOf(item), face);
    else this.faces.delete(this.keyOf(item));
  };

  /** The bar under an item's plain face. */
  protected footerOf(item: Item): FooterProps {
    const {itemFooterView, itemFooterButton, onItemFooterButtonPress} = this.props;
    if (!onItemFooterButtonPress) return {};
    return {itemFooterView, itemFooterButton, onItemFooterButtonPress: () => onItemFooterButtonPress(item)};
  }

  private findPlace(isMeant: (item: Item) => boolean): number | undefined {
    const entry = this.items.findIndex(isMeant);
    return entry < 0 ? undefined : placeOf(this.resolveTrueIndex(entry), this.items.length);
  }

  private openingPlace(): number {
    const {opensAt} = this.props;
    return (opensAt && this.findPlace(opensAt)) ?? startPlace(this.startPosition(), this.items.length);
  }

  private renderCarousel() {
    const fromLeft = isRtl() ? [...this.items].reverse() : this.items;
    const [toStart, toEnd] = isRtl()
      ? [this.snapToLastIndex, this.snapToFirstIndex]
      : [this.snapToFirstIndex, this.snapToLastIndex];
    return (
      <>
        <Carousel
          ref={this.keepCarousel}
          items={fromLeft.map(item => this.renderFace(item))}
          startPlace={this.openingPlace()}
          onLayout={this.report}
          // Reported during the movement, not at its end: a press in between is meant for the item that the customer
          // sees.
          onPass={this.pass}
          onRest={() => vibrate(5)}
        />
        <Edge style={SliderStyles.sliderEdgeStart} onPress={toStart} />
        <Edge style={SliderStyles.sliderEdgeEnd} onPress={toEnd} />
      </>
    );
  }

  private readonly keepCarousel = (carousel: Carousel | null) => {
    this.carousel = carousel;
    this.reported = undefined;
  };

  private readonly pass = () => {
    this.turnAllBack();
    this.report();
  };

  private readonly report = () => {
    const item = this.centredItem();
    if (!item) return;
    this.reported = item;
    this.props.onSnapToItem?.(item);
  };

  private renamedFace(): Face | undefined {
    return this.renamed === undefined ? this.faceOf(this.centredItem()) : this.faces.get(this.renamed);
  }
}

/**
 * Covers the visible edge of a neighbour; a press goes to that end of the list. Screen readers and the keyboard skip
 * it, since they reach each card directly.
 */
const Edge = ({style, onPress}: {style: ViewStyle; onPress: () => void}) => (
  <Pressable aria-hidden tabIndex={-1} style={[SliderStyles.sliderEdge, style]} onPress={onPress} />
);
