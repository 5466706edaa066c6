import {useRef, useSyncExternalStore, type ReactNode} from 'react';
import {View, type LayoutChangeEvent, type ViewProps} from 'react-native';
import {Resting} from '../../platform/reach';
import {Observable} from '../../store/Observable';

/** A finger that is already on its way presses within this time, in milliseconds. */
const ON_ITS_WAY = 500;

/** Which rows of a list have just slid into another place. */
export class Slides extends Observable<{from: number}> {
  private timer?: ReturnType<typeof setTimeout>;

  constructor() {
    super({from: Infinity});
  }

  /** Call when the row at this place and all below it lie elsewhere than before, or are others. */
  begin(from: number): void {
    clearTimeout(this.timer);
    this.change({from: Math.min(from, this.state.from)});
    this.timer = setTimeout(() => this.change({from: Infinity}), ON_ITS_WAY);
  }
}

/** For the `onLayout` of a view: calls back when that gets higher or lower, which makes the rows below it slide. */
const useResize = (onResize: () => void) => {
  const height = useRef<number>(undefined);
  return ({nativeEvent: {layout}}: LayoutChangeEvent) => {
    if (height.current !== undefined && height.current !== layout.height) onResize();
    height.current = layout.height;
  };
};

export const Resizable = ({onResize, ...view}: ViewProps & {onResize: () => void}) => (
  <View {...view} onLayout={useResize(onResize)} />
);

interface SlidRowProps {
  slides: Slides;
  place: number;
  children: ReactNode;
}

/** Takes no press while it has just slid under the finger: that was meant for the row that was there before. */
export const SlidRow = ({slides, place, children}: SlidRowProps) => {
  const hasSlid = useSyncExternalStore(slides.watch, () => place >= slides.state.from);
  return (
    <Resting rests={hasSlid} onLayout={useResize(() => slides.begin(place + 1))}>
      {children}
    </Resting>
  );
};
