import {useEffect, useState} from 'react';
import {readFont} from '../fontFile';

/** The app's font as a part of the page's style sheet, since the page may load nothing. Absent until it is read. */
export const useFontFace = (family: string): string | undefined => {
  const [face, setFace] = useState<string>();
  useEffect(() => {
    const toFace = (address: string) => `@font-face {font-family: "${family}"; src: url(${address})}`;
    // Without it the page has the system's font.
    void readFont(family)
      .then(toFace, () => '')
      .then(setFace);
  }, [family]);
  return face;
};
