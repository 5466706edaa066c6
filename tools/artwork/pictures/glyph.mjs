import {shapeSvg} from '../shape.mjs';

/** A shape of the icon fonts as a part of a drawing, `size` wide, its middle at x, y. */
export const glyph = (shape, {x, y, size, colour}) => {
  const scale = size / 256;
  const paths = /<svg[^>]*>(.*)<\/svg>/s.exec(shapeSvg(shape))[1];
  return `<g fill="${colour}"
    transform="translate(${x - size / 2} ${y - size / 2}) scale(${scale})">${paths}</g>`;
};
