import type {PhoneState} from './types';

const yes = () => Promise.resolve(true);

export const phoneState: PhoneState = {
  askToRead: yes,
  mayRead: yes,
  openSettings: () => Promise.resolve(),
};
