import {lockedDocument} from './lockedDocument';
import type {ForeignPageComponent} from './types';
import {useFontFace} from './useFontFace';

export const ForeignPage: ForeignPageComponent = ({title, font, backgroundColor, onDrawn, markup, css}) => {
  const fontFace = useFontFace(font);
  if (fontFace === undefined) return null;
  return (
    <iframe
      title={title}
      srcDoc={lockedDocument({markup, css: fontFace + css})}
      sandbox=""
      onLoad={onDrawn}
      style={{flex: 1, width: '100%', border: 0, backgroundColor}}
    />
  );
};
