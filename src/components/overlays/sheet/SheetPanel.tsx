import {useId, type ReactNode, type RefObject} from 'react';
import {StyleSheet, View, type GestureResponderHandlers, type ViewStyle} from 'react-native';
import type {ModalDefaultConfigs, ModalOptions, OpenModal} from '../../../core/overlays/modalOptions';
import {createOutlet, useOutlet} from '../../../platform/navigation/outlet';
import {Coverable} from '../../../platform/reach';
import {UnreadContext} from '../../basics/ReadFirst';
import type {ScrolledContent} from '../../basics/ScrolledContent';
import {SheetContent} from './SheetContent';
import {SheetHeader} from './SheetHeader';

/** At the top of a sheet, over its title: the field that a notice speaks of stays in sight. */
export const NoticeOutlet = createOutlet();

/** Above the title, which makes room for a notice that lasts: the sheet can still be closed. */
export const LastingNoticeOutlet = createOutlet();

/** A notice comes from somewhere in the content, which isn't drawn anew for it: the notice would begin again for ever. */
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

export type SheetOptions = ModalOptions & typeof ModalDefaultConfigs;

interface SheetPanelProps {
  options: SheetOptions;
  sheet: OpenModal;
  dialog: RefObject<View | null>;
  /** Lies over all of it while the sheet waits. */
  cover?: ReactNode;
  /** The search lies over the header, and over everything where it lists what it finds. */
  isSearching: boolean;
  /** The customer has only begun to read that something may have happened. */
  isUnread: boolean;
  /** Of the finger that pulls the sheet down. */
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
  return (
    <View
      ref={dialog}
      role="dialog"
      aria-modal
      aria-label={title || undefined}
      aria-labelledby={title ? undefined : contentId}
      // Without a title a phone would pass it over.
      importantForAccessibility="yes"
      tabIndex={-1}
      style={[styles.panel, fullScreen && styles.fill, edgesOf(options), {backgroundColor}]}
    >
      <Coverable
        covered={Boolean(cover) || (isSearching && searchList !== undefined)}
        style={fullScreen ? styles.fill : styles.shrinking}
      >
        <UnreadContext value={isUnread}>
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
        </UnreadContext>
      </Coverable>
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
