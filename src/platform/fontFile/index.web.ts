import {toDataAddress} from '../dataAddress';
import type {ReadFont} from './types';

/** The page's own style sheet says where each font lies. */
const addressOf = (family: string): string | undefined => {
  const rules = Array.from(document.styleSheets).flatMap(sheet => Array.from(sheet.cssRules));
  const face = rules.find(
    rule => rule instanceof CSSFontFaceRule && rule.style.fontFamily.replace(/["']/g, '') === family,
  ) as CSSFontFaceRule | undefined;
  return /url\(["']?([^"')]+)/.exec(face?.style.getPropertyValue('src') ?? '')?.[1];
};

export const readFont: ReadFont = async family => {
  const address = addressOf(family);
  if (address === undefined) throw new Error(`There is no font "${family}".`);
  return toDataAddress(await (await fetch(address)).blob());
};
