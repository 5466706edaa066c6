import {
  createContext,
  use,
  useCallback,
  useLayoutEffect,
  useState,
  type Context,
  type ReactNode,
} from 'react';

/** Shows the content until the result is called. */
type Show = (content: ReactNode) => () => void;

/** A place in which something that stands deep inside draws. */
type Outlet = Context<Show | undefined>;

export const createOutlet = (): Outlet => createContext<Show | undefined>(undefined);

/** For whoever has the place: what to draw there, and what to hand down to those who fill it. */
export const useOutlet = (): [ReactNode, Show] => {
  const [content, setContent] = useState<ReactNode>(null);
  const show = useCallback<Show>(next => {
    setContent(next);
    return () => setContent((current: ReactNode) => (current === next ? null : current));
  }, []);
  return [content, show];
};

/** Draws its content in the outlet; where there is none, it stays where it stands. */
export const Insert = ({outlet, children}: {outlet: Outlet; children: ReactNode}): ReactNode => {
  const show = use(outlet);
  useLayoutEffect(() => show?.(children), [show, children]);
  return show ? null : children;
};
