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

/** Draws the content in place of the earlier content with the same id. Without content, removes it. */
type Draw = (id: string, content?: ReactNode) => void;

/** A place in which components from deeper in the tree can draw. */
type Outlet = Context<Draw | undefined>;

export const createOutlet = (): Outlet => createContext<Draw | undefined>(undefined);

/** For the component that owns the place: what to draw there, and the value for the outlet's context. */
export const useOutlet = (): [ReactNode, Draw] => {
  // A Map keeps the order in which ids were added: the newest content stays on top, even if an older one changes.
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

/** Draws its content in the outlet, or right here if there is no outlet around it. */
export const Insert = ({outlet, children}: {outlet: Outlet; children: ReactNode}): ReactNode => {
  const id = useId();
  const draw = use(outlet);
  useLayoutEffect(() => draw?.(id, children), [draw, id, children]);
  useLayoutEffect(() => () => draw?.(id), [draw, id]);
  return draw ? null : children;
};
