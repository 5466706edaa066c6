import {useEffect, useRef} from 'react';
import type {PageSource, WebPageComponent} from './types';

export type {PageSource} from './types';

const addressOf = (source: PageSource) =>
  'uri' in source
    ? {src: source.uri}
    : {srcDoc: source.html.replace(/<head>/i, `$&<base href="${encodeURI(source.baseUrl)}">`)};

/**
 * In the browser, the page exchanges messages with the app by `postMessage`. The sandbox keeps it from reaching
 * anything else of the app, even if both come from the same address.
 */
export const WebPage: WebPageComponent = ({source, title, onLoaded, onMessage}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    const hear = ({source: sender}: MessageEvent) => {
      const page = frame.current?.contentWindow;
      if (page && sender === page) onMessage(text => page.postMessage(text, '*'));
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onMessage]);
  return (
    <iframe
      ref={frame}
      title={title}
      {...addressOf(source)}
      sandbox="allow-scripts allow-forms"
      onLoad={onLoaded}
      style={{flex: 1, width: '100%', border: 0}}
    />
  );
};
