import {useId, type ReactNode, type RefObject} from 'react';
import {StyleSheet, View, type GestureResponderHandlers, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {edgeColorsOf, type OpenModal, type SheetOptions} from '../../../core/overlays/modalOptions';
import {FreeEdges} from '../../../platform/navigation';
import {createOutlet, useOutlet} from '../../../platform/navigation/outlet';
import {Coverable} from '../../../platform/reach';
import {UnreadContext} from '../../basics/ReadFirst';
import type {ScrolledContent} from '../../basics/ScrolledContent';
import {SheetContent} from './SheetContent';
import {SheetHeader} from './SheetHeader';

/** Where a notice of the sheet is drawn: over the title, so that it doesn't cover the field that it is about. */
export const NoticeOutlet = createOutlet();

/** Where a notice that stays is drawn: above the title, so that it doesn't cover the close button. */
export const LastingNoticeOutlet = createOutlet();

/**
 * Keeps the notices in a state of its own: if they caused the content to be drawn again, a notice in it would start
 * anew for ever.
 */
const UnderNotice = ({children}: {children: ReactNode}) => {
  const [notice, show] = useOutlet();
  const [lasting, showLasting] = useOutlet();
  return (
    <>
      {lasting}
      <LastingNoticeOutlet value={showLasting}>
        <NoticeOutlet value={show}>{children}</NoticeOutlet>
      </LastingNoticeOutlet>
      {notice}
    </>
  );
};

interface SheetPanelProps {
  options: SheetOptions;
  sheet: OpenModal;
  dialog: RefObject<View | null>;
  /** Covers the whole sheet while it waits. */
  cover?: ReactNode;
  /** The search lies over the header, and over everything where it lists what it finds. */
  isSearching: boolean;
  /** True for two seconds after an unknown outcome, so that the customer reads it before pressing anything. */
  isUnread: boolean;
  /** The handlers for the finger that pulls the sheet down. */
  drag: GestureResponderHandlers;
  scroll: ScrolledContent['handlers'];
  /** Beside the content. */
  children: ReactNode;
}

const edgesOf = ({roundBorders, bottomSheet, fullScreen, overflowHidden}: SheetOptions): ViewStyle => {
  const radius = roundBorders && !fullScreen ? 10 : 0;
  return {
    borderTopStartRadius: radius,
    borderTopEndRadius: radius,
    borderBottomStartRadius: bottomSheet ? 0 : radius,
    borderBottomEndRadius: bottomSheet ? 0 : radius,
    overflow: overflowHidden ? 'hidden' : 'visible',
  };
};

/** What the customer sees as the sheet: header, content and buttons. */
export const SheetPanel = ({
  options,
  sheet,
  dialog,
  cover,
  isSearching,
  isUnread,
  drag,
  scroll,
  children,
}: SheetPanelProps) => {
  const {title, backgroundColor, fullScreen, headerVisible, customHeader, searchList} = options;
  const {innerView, buttons, buttonsPadding, buttonsBackgroundColor} = options;
  const contentId = useId();
  const {top, bottom} = useSafeAreaInsets();
  const colors = edgeColorsOf(options);
  const keepsClear = headerVisible || !fullScreen;
  return (
    <View
      ref={dialog}
      role="dialog"
      aria-modal
      aria-label={title || undefined}
      aria-labelledby={title ? undefined : contentId}
      // Without this, Android's screen reader skips a sheet that has no title.
      importantForAccessibility="yes"
      tabIndex={-1}
      style={[styles.panel, fullScreen && styles.fill, edgesOf(options), {backgroundColor}]}
    >
      {keepsClear && <View style={{height: top, backgroundColor: colors.top}} />}
      <Coverable
        covered={Boolean(cover) || (isSearching && searchList !== undefined)}
        style={fullScreen ? styles.fill : styles.shrinking}
      >
        <UnreadContext value={isUnread}>
          <FreeEdges top={keepsClear} bottom={keepsClear}>
            <UnderNotice>
              {headerVisible && (
                <Coverable {...drag} covered={isSearching}>
                  {customHeader ? (
                    customHeader(sheet)
                  ) : (
                    <SheetHeader {...options} onClose={() => sheet.close()} />
                  )}
                </Coverable>
              )}
              <SheetContent {...options} id={contentId} drag={drag} scroll={scroll}>
                {innerView?.(sheet)}
                {children}
              </SheetContent>
              {buttons && (
                <View {...drag} style={{padding: buttonsPadding, backgroundColor: buttonsBackgroundColor}}>
                  {buttons(sheet)}
                </View>
              )}
            </UnderNotice>
          </FreeEdges>
        </UnreadContext>
      </Coverable>
      {keepsClear && <View style={{height: bottom, backgroundColor: colors.bottom}} />}
      {cover}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: {flex: 1},
  shrinking: {flexShrink: 1},
  panel: {
    flexShrink: 1,
    width: '100%',
    outlineStyle: 'solid',
    outlineWidth: 0,
    boxShadow: '0 2px 16px rgba(0, 0, 0, 0.14)',
  },
});
