/** The colours of favourites. The bank keeps their names. */
export const PALETTE = [
  {name: 'darkGreen', color: '#02AA90'},
  {name: 'blue', color: '#5599FE'},
  {name: 'yellow', color: '#FFA726'},
  {name: 'green', color: '#5AD36F'},
  {name: 'orange', color: '#FD7B4E'},
  {name: 'lightBlue', color: '#05BED8'},
  {name: 'red', color: '#EF5350'},
  {name: 'purple', color: '#D84BA0'},
  {name: 'darkColor', color: '#80726C'},
  {name: 'darkPurple', color: '#AF6CEF'},
] as const;

export type PaletteName = (typeof PALETTE)[number]['name'];

export const colorOf = (name: string): string | undefined =>
  PALETTE.find(entry => entry.name === name)?.color;
