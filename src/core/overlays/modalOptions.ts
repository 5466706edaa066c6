import type {ReactNode} from 'react';
import type {ViewStyle} from 'react-native';
import {Colors} from '../../theme/Colors';
import {isDark} from '../../theme/readableShade';

export interface SearchHint {
  name: string;
  title: string;
  active?: boolean;
}

/** The open sheet, as the functions that draw its content receive it. */
export interface OpenModal {
  /** The callback runs once the sheet has gone. */
  close(callback?: () => void): void;
  /** True as soon as the sheet begins to close: answers that come later must not open anything. */
  isClosing(): boolean;
  /** Draws content, buttons and custom header again. */
  updateInnerView(): void;
  showLoading(): void;
  hideLoading(): void;
  /** Shows the outcome of an action in the sheet, or in a notice if the sheet has closed. */
  tell(outcome: {message: string; isUnknown: boolean; earlier?: string}): void;
  /** After an unknown outcome: true disables the buttons while the customer reads it, false enables them again. */
  setUnread(isUnread: boolean): void;
  showSearchView(): void;
  hideSearchView(): void;
  isSearchViewOpen(): boolean;
  setSearchList(list: readonly object[]): void;
  setSearchHints(hints: readonly SearchHint[]): void;
}

type DrawInSheet = (sheet: OpenModal) => ReactNode;

export interface ModalOptions {
  /** Takes the place of the standard header. */
  customHeader?: DrawInSheet;
  headerVisible?: boolean;
  headerColor?: string;
  title?: string;
  titleColor?: string;
  /** `titleColor` when absent. */
  closeButtonColor?: string;
  titleAlign?: ViewStyle['justifyContent'];
  /** Runs when the sheet has slid in. */
  onShow?: () => void;
  /** Runs when the sheet has gone, whichever way it was closed. */
  onClose?: () => void;
  innerView?: DrawInSheet;
  buttons?: DrawInSheet;
  closeOnBackdropClick?: boolean;
  handleHardwareBackButton?: boolean;
  /** Runs on the back button in place of any closing. */
  hardwareBackButtonHandler?: () => void;
  innerViewPadding?: number;
  buttonsPadding?: number;
  backgroundColor?: string;
  buttonsBackgroundColor?: string;
  /** Attached to the lower edge; otherwise a centred dialog. */
  bottomSheet?: boolean;
  overflowHidden?: boolean;
  roundBorders?: boolean;
  /** The height of the scrolling content; by default all the usable height. */
  maxHeight?: number;
  /** Shows the loading cover from the start. */
  loading?: boolean;
  /** Goes on behind the status bar and the home indicator. Without a header its content keeps clear of both itself. */
  fullScreen?: boolean;
  /** Behind the status bar. The colour of what stands below it when absent. */
  topSafeAreaBackgroundColor?: string;
  bottomSafeAreaBackgroundColor?: string;
  hasSearchView?: boolean;
  searchViewPlaceholder?: string;
  onSearch?: (query: string) => void;
  searchHints?: readonly SearchHint[];
  searchList?: readonly object[];
  searchListRenderItem?: (record: object) => ReactNode;
  searchListSearchableKeys?: readonly string[];
  onHintPress?: (name: string) => void;
  draggable?: boolean;
  /** Opens at once, even while the customer is being asked for the password. Other sheets wait until it is entered. */
  comesFirst?: boolean;
  /** Stays open when the session ends, which closes all other sheets. */
  closesByItselfOnly?: boolean;
  /**
   * When the end of the session has closed it, it opens again after the password. For sheets in which nothing was decided
   * yet; the `draft` of their form keeps what was typed.
   */
  comesBack?: boolean;
  useScrollView?: boolean;
}

export const ModalDefaultConfigs = {
  headerVisible: true,
  headerColor: Colors.white,
  title: '',
  titleColor: Colors.textDark,
  closeOnBackdropClick: true,
  handleHardwareBackButton: true,
  innerViewPadding: 15,
  buttonsPadding: 15,
  backgroundColor: Colors.white,
  buttonsBackgroundColor: Colors.white,
  bottomSheet: false,
  overflowHidden: true,
  roundBorders: true,
  loading: false,
  fullScreen: false,
  topSafeAreaBackgroundColor: Colors.transparent,
  bottomSafeAreaBackgroundColor: Colors.transparent,
  hasSearchView: false,
  searchListSearchableKeys: ['name'],
  draggable: true,
  useScrollView: true,
} satisfies ModalOptions;

/** What a sheet is opened with: the defaults under the caller's options. */
export type SheetOptions = ModalOptions & Required<Pick<ModalOptions, keyof typeof ModalDefaultConfigs>>;

const orNext = (color: string, next: string): string => (color === Colors.transparent ? next : color);

/** The colours in which a sheet goes on behind the status bar and the home indicator. */
export const edgeColorsOf = (sheet: SheetOptions): {top: string; bottom: string} => ({
  top: orNext(
    sheet.topSafeAreaBackgroundColor,
    sheet.headerVisible ? sheet.headerColor : sheet.backgroundColor,
  ),
  // Without buttons, the sheet itself shows through.
  bottom: sheet.buttons
    ? orNext(sheet.bottomSafeAreaBackgroundColor, sheet.buttonsBackgroundColor)
    : sheet.bottomSafeAreaBackgroundColor,
});

/** The clock above it is black. */
export const isBrightAtTop = (sheet: SheetOptions): boolean =>
  sheet.fullScreen && !isDark(edgeColorsOf(sheet).top);
