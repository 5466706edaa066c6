/*
 * Shows the time left of a countdown that its owner starts and stops through a ref. A Wait made at
 * each start is asked for the remainder, so the interval only refreshes the text and late ticks
 * cost no accuracy. Coming back to the foreground asks again at once.
 */
import {Component} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {Colors} from '../../theme/Colors';
import {formatSecondsAsTimer} from '../../util/digits';
import {Wait} from '../../util/Wait';
import {CustomText} from './CustomText';

interface CountDownTimerProps {
  seconds: number;
  /** Runs once for each countdown that reaches its end. */
  onFinish?: () => void;
  fontSize?: number;
  fontColor?: string;
}

/** Counts down to 00:00 by the clock, also while the app is in the background. */
export class CountDownTimer extends Component<CountDownTimerProps, {seconds: number}> {
  /**
   * Read once at construction, so later changes of the prop have no effect. It must stand above
   * the fields that use it.
   */
  private readonly duration = this.props.seconds;
  override state = {seconds: this.duration};
  private wait = new Wait(this.duration);
  /** Absent while nothing counts. */
  private timer?: ReturnType<typeof setInterval>;
  private readonly appState = AppState.addEventListener('change', state => this.onAppStateChange(state));

  override componentWillUnmount() {
    this.halt();
    this.appState.remove();
  }

  start = () => {
    // Without this, a second start would leave the earlier interval running with no handle to
    // clear it.
    this.halt();
    this.wait = new Wait(this.duration);
    this.setState({seconds: this.duration});
    this.timer = setInterval(this.tick, 1000);
  };

  /** Shows the full time again. */
  stop = () => {
    this.halt();
    this.setState({seconds: this.duration});
  };

  override render() {
    const {fontSize = 14, fontColor = Colors.textDark} = this.props;
    const {seconds} = this.state;
    return (
      !Number.isNaN(seconds) && (
        <CustomText role="timer" style={{fontSize, color: fontColor}}>
          {formatSecondsAsTimer(seconds)}
        </CustomText>
      )
    );
  }

  /** 00:00 shows for a second before the end. */
  private readonly tick = () => {
    const seconds = this.wait.secondsLeft();
    // Zero still counts as time to show, so only a negative remainder ends it.
    if (seconds < 0) this.finish();
    else this.setState({seconds});
  };

  private onAppStateChange(state: AppStateStatus) {
    if (state !== 'active' || this.timer === undefined) return;
    const seconds = this.wait.secondsLeft();
    // Ends at zero already, unlike a tick: back from the background, 00:00 isn't held for another
    // second.
    if (seconds <= 0) this.finish();
    else this.setState({seconds});
  }

  private finish() {
    // Halting comes before the callback, so onFinish may call start again and keep its new
    // interval.
    this.halt();
    this.setState({seconds: 0});
    this.props.onFinish?.();
  }

  private halt() {
    clearInterval(this.timer);
    // onAppStateChange takes undefined to mean that nothing counts.
    this.timer = undefined;
  }
}
