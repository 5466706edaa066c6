import type {ReactNode} from 'react';
import type {Animated, GestureResponderEvent, ImageSourcePropType, ImageStyle, StyleProp} from 'react-native';
import type {SearchHint} from '../../../core/overlays/modalOptions';
import type {FooterViewProps} from './FooterView';
import type {TopBarAction} from './TopBar';
import type {ToolbarButton} from './TopToolbar';

/** `Row` is what the search overlay lists. */
export interface ScreenViewProps<Row extends object = object> extends Partial<FooterViewProps> {
  children?: ReactNode;
  accessibilityLabel?: string;

  /** The title that the screen was opened with when absent. */
  title?: string;
  topBarVisible?: boolean;
  topBarColor?: string;
  topBarTextAndIconColor?: string;
  /** Takes the place of the title. */
  topBarCenterView?: ReactNode;
  topBarActionButtons?: readonly TopBarAction[];
  /** The top bar floats over the content. */
  topBarAbsolute?: boolean;
  showNavigationButton?: boolean;
  /** The screen's way back when absent. */
  onNavigationPress?: (event: GestureResponderEvent) => unknown;
  /** A glyph code of `Icons`. */
  navigationIcon?: string;

  hasSearchView?: boolean;
  searchViewPlaceholder?: string;
  onSearch?: (query: string) => void;
  searchHints?: readonly SearchHint[];
  /** The field is empty by then. */
  onHintPress?: (name: string) => void;
  searchList?: readonly Row[];
  searchListRenderItem?: (row: Row) => ReactNode;
  searchListSearchableKeys?: readonly string[];
  onSearchViewHide?: () => void;

  /** Between the top bar and the sub-title. */
  topView?: () => ReactNode;
  subTitle?: ReactNode;
  subTitleAlign?: 'center' | 'flex-start';
  /** A glyph code of `Icons`. */
  subTitleIcon?: string;
  subTitleIconSize?: number;
  topToolbarButtons?: readonly ToolbarButton[];

  backgroundColor?: string;
  safeAreaTopColor?: string;
  /** That of what stands above it when absent. */
  safeAreaBottomColor?: string;
  /** The content goes on behind the home indicator, and keeps its end clear of it itself. */
  reachesBottom?: boolean;
  paddingHorizontal?: number;
  /** Round corners where the content meets the sub-title and the footer. */
  hasRadius?: boolean;
  /** Lets the background show beside the content. */
  hasMargin?: boolean;
  backgroundImage?: ImageSourcePropType;
  backgroundImageOpacity?: number | Animated.AnimatedInterpolation<number>;
  backgroundImageStyles?: StyleProp<ImageStyle>;

  /** The content can be pulled down. */
  pullable?: boolean;
  pullableView?: ReactNode;
  onPullDown?: () => void;
}
