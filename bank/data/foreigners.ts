import {words, type Words} from '../words';

/** Those who live here without being citizens, by their numbers. */
export const foreigners: Readonly<Record<string, Words | undefined>> = {
  '107548213304': words('کریم حیدری', 'Karim Heydari'),
};
