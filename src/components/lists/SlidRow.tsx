import {useRef, useSyncExternalStore, type ReactNode} from 'react';
import {View, type ViewProps} from 'react-native';
import {Observable} from '../../store/Observable';

/** In milliseconds: whoever presses sooner may have meant the row that was there before. */
const TIME_TO_SEE = 1000;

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
    this.timer = setTimeout(() => this.change({from: Infinity}), TIME_TO_SEE);
  }
}

/** Tells when its content gets higher or lower, which makes the rows below it slide. */
export const Resizable = ({onResize, ...view}: ViewProps & {onResize: () => void}) => {
  const height = useRef<number>(undefined);
  return (
    <View
      {...view}
      onLayout={({nativeEvent: {layout}}) => {
        if (height.current !== undefined && height.current !== layout.height) onResize();
        height.current = layout.height;
      }}
    />
  );
};

interface SlidRowProps {
  slides: Slides;
  place: number;
  children: ReactNode;
}

/** Takes no press while it has just slid under the finger: that was meant for the row that was there before. */
export const SlidRow = ({slides, place, children}: SlidRowProps) => {
  const hasSlid = useSyncExternalStore(slides.watch, () => place >= slides.state.from);
  return (
    <Resizable
      // Otherwise a phone takes the content out and puts it back whenever the row slides.
      collapsable={false}
      pointerEvents={hasSlid ? 'none' : undefined}
      onResize={() => slides.begin(place + 1)}
    >
      {children}
    </Resizable>
  );
};
