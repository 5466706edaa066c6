/** A gradient from top to bottom, to fill with `url(#id)`. */
export const gradient = (id, from, to, opacity = [1, 1]) => `
  <linearGradient id="${id}" x2="0" y2="1">
    <stop stop-color="${from}" stop-opacity="${opacity[0]}"/>
    <stop offset="1" stop-color="${to}" stop-opacity="${opacity[1]}"/>
  </linearGradient>`;

/** The colour between two others, `share` of the way from the first. */
export const mix = (from, to, share) =>
  `#${[1, 3, 5]
    .map(
      at => parseInt(from.slice(at, at + 2), 16) * (1 - share) + parseInt(to.slice(at, at + 2), 16) * share,
    )
    .map(value => Math.round(value).toString(16).padStart(2, '0'))
    .join('')}`;
