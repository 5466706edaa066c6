import {
  createContext,
  Fragment,
  use,
  useCallback,
  useId,
  useLayoutEffect,
  useState,
  type Context,
  type ReactNode,
} from 'react';

/** Draws the content, in the place of what was drawn under that id before; without any, takes it away. */
type Draw = (id: string, content?: ReactNode) => void;

/** A place in which what stands deep inside draws. */
type Outlet = Context<Draw | undefined>;

export const createOutlet = (): Outlet => createContext<Draw | undefined>(undefined);

/** For whoever has the place: what to draw there, and what to hand down to those who fill it. */
export const useOutlet = (): [ReactNode, Draw] => {
  // What came last lies above the others, however often those are drawn again.
  const [contents, setContents] = useState<ReadonlyMap<string, ReactNode>>(new Map());
  const draw = useCallback<Draw>(
    (id, content) =>
      setContents(current => {
        const next = new Map(current);
        if (content === undefined) next.delete(id);
        else next.set(id, content);
        return next;
      }),
    [],
  );
  const drawn = [...contents].map(([id, content]) => <Fragment key={id}>{content}</Fragment>);
  return [drawn.length > 0 ? drawn : null, draw];
};

/** Draws its content in the outlet; where there is none, it stays where it stands. */
export const Insert = ({outlet, children}: {outlet: Outlet; children: ReactNode}): ReactNode => {
  const id = useId();
  const draw = use(outlet);
  useLayoutEffect(() => draw?.(id, children), [draw, id, children]);
  useLayoutEffect(() => () => draw?.(id), [draw, id]);
  return draw ? null : children;
};
