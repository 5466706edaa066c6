import {billNumbers} from '../purchases/billNumbers';

const bill = (about: string, ...facts: Parameters<typeof billNumbers>) => ({about, ...billNumbers(...facts)});

/** Bills that anybody may pay, once. */
export const demoBills = [
  bill('electricity, 820,000 Rial', 7_310_045, 21, '2', 820_000),
  bill('water, 345,000 Rial', 2_204_518, 35, '1', 345_000),
  bill('gas, 1,270,000 Rial', 9_015_662, 12, '3', 1_270_000),
  bill('a traffic fine, 600,000 Rial', 5_420_871, 1, '9', 600_000),
] as const;
