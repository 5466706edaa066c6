import {useEffect, useId, useRef} from 'react';
import type {WebPageComponent} from './types';

export type {PageSource} from './types';

/**
 * In the browser, the page exchanges messages with the app by `postMessage`. The sandbox keeps it from reaching
 * anything else of the app, even if both come from the same address.
 */
export const WebPage: WebPageComponent = ({source: {uri, form}, title, onLoaded, onMessage}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const frameName = useId();
  const sentForm = useRef<HTMLFormElement>(null);
  useEffect(() => sentForm.current?.submit(), []);
  useEffect(() => {
    const hear = ({source: sender}: MessageEvent) => {
      const page = frame.current?.contentWindow;
      if (page && sender === page) onMessage(text => page.postMessage(text, '*'));
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onMessage]);
  return (
    <>
      <iframe
        ref={frame}
        name={frameName}
        title={title}
        src={form === undefined ? uri : undefined}
        sandbox="allow-scripts allow-forms"
        onLoad={onLoaded}
        style={{flex: 1, width: '100%', border: 0}}
      />
      {form !== undefined && (
        <form ref={sentForm} inert method="post" action={uri} target={frameName}>
          {[...new URLSearchParams(form)].map(([name, value]) => (
            <input key={name} type="hidden" name={name} value={value} />
          ))}
        </form>
      )}
    </>
  );
};
