import {useEffect, useState} from 'react';
import {readFont} from '../fontFile';

/** The app's font as CSS that contains the whole file, since the page can't load any. Undefined until it is read. */
export const useFontFace = (family: string): string | undefined => {
  const [face, setFace] = useState<string>();
  useEffect(() => {
    const toFace = (address: string) => `@font-face {font-family: "${family}"; src: url(${address})}`;
    // If the font can't be read, the page uses the system's font.
    void readFont(family)
      .then(toFace, () => '')
      .then(setFace);
  }, [family]);
  return face;
};
