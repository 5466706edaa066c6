import {use, useLayoutEffect, useState} from 'react';
import {View, type ViewProps} from 'react-native';
import {Reach, ReachContext} from './Reach';

/** Takes no press while it rests, neither by touch nor by keyboard. What is `OnceSeen` inside has to be seen anew. */
export const Resting = ({rests, children, ...view}: ViewProps & {rests: boolean}) => {
  const around = use(ReachContext);
  const [reach] = useState(() => new Reach(around));
  useLayoutEffect(() => (rests ? reach.cover(null) : undefined), [rests, reach]);
  return (
    // Without `collapsable` a phone takes the content out and puts it back when it can be pressed.
    <View {...view} collapsable={false} pointerEvents={rests ? 'none' : undefined}>
      <ReachContext value={reach}>{children}</ReachContext>
    </View>
  );
};
