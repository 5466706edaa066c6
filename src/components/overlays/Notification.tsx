/*
 * Holds at most one notice in state and draws it through an outlet of the surrounding sheet. show
 * replaces that state, and the new id, used as key, mounts a fresh PassingNotice whose time starts
 * anew. The dismiss-notice event doesn't clear the state but asks the PassingNotice to go, and its
 * onGone then does the clearing.
 */
import {Component, createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Insert} from '../../platform/navigation/outlet';
import {eventEmitter} from '../../store/eventEmitter';
import {Colors} from '../../theme/Colors';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {LARGEST_LASTING, PassingNotice} from './PassingNotice';
import {LastingNoticeOutlet, NoticeOutlet} from './sheet/SheetPanel';

const TYPES = {SUCCESS: 'success', ERROR: 'error', INFO: 'info', WARN: 'warn'} as const;
type NotificationType = (typeof TYPES)[keyof typeof TYPES];

/** Dark enough for white text. */
const COLORS: Record<NotificationType, string> = {
  success: '#2F7A56',
  error: '#C8392F',
  info: '#2B6CB0',
  warn: '#946200',
};

interface Shown {
  /**
   * Tells a notice from its successor. If notice 1 is replaced by 2 and only then reports onGone,
   * the ids differ and the state stays, so 2 isn't removed. With nothing showing, counting begins
   * at 1 again.
   */
  id: number;
  type: NotificationType;
  title: string;
  message: string;
  duration: Duration;
}

/** In milliseconds. */
type Duration = number | 'untilTapped';

/** A notice at the top of its sheet, or of the view that holds this. */
export class Notification extends Component<object, {shown?: Shown}> {
  static readonly TYPES = TYPES;

  override state: {shown?: Shown} = {};
  private readonly notice = createRef<PassingNotice>();
  private listener?: {remove(): void};

  override componentDidMount() {
    // Whatever the event is about, the notice goes, even one that waits for a tap. With none
    // showing the ref is null and nothing happens.
    this.listener = eventEmitter.addListener('dismiss-notice', () => this.notice.current?.dismiss());
  }

  override componentWillUnmount() {
    this.listener?.remove();
  }

  /** Takes the place of the notice that still shows. */
  show = (type: NotificationType = TYPES.INFO, message = '', title = '', duration: Duration = 4000) =>
    this.setState(({shown}) => ({shown: {id: (shown?.id ?? 0) + 1, type, title, message, duration}}));

  override render() {
    const {shown} = this.state;
    if (!shown) return null;
    const {id, type, title, message, duration} = shown;
    // Decides outlet, layout, duration and text scaling together: 'untilTapped' passes no
    // duration, while 4000 is passed on as it is.
    const lasts = duration === 'untilTapped';
    return (
      <Insert outlet={lasts ? LastingNoticeOutlet : NoticeOutlet}>
        <View style={lasts ? styles.room : styles.place} pointerEvents="box-none">
          <PassingNotice
            key={id}
            ref={this.notice}
            edge="top"
            duration={lasts ? undefined : duration}
            heard={[title, message]}
            urgent={type === TYPES.ERROR}
            onGone={() => this.setState(state => (state.shown?.id === id ? {shown: undefined} : null))}
            style={{backgroundColor: COLORS[type]}}
          >
            {title !== '' && (
              <CustomText fontWeight="bold" style={[styles.text, styles.title]}>
                {title}
              </CustomText>
            )}
            <CustomText maxFontSizeMultiplier={lasts ? LARGEST_LASTING : undefined} style={styles.text}>
              {message}
            </CustomText>
          </PassingNotice>
        </View>
      </Insert>
    );
  }
}

/**
 * place floats over the content, whereas room takes up space of its own, so a lasting notice
 * doesn't lie on top of what is beside it.
 */
const styles = StyleSheet.create({
  place: {position: 'absolute', top: 8, start: 8, end: 8, zIndex: 10},
  room: {padding: 8, paddingBottom: 0},
  text: {...Typography.text, color: Colors.white, textAlign: 'center'},
  title: {fontSize: 14},
});
