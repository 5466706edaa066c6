import {inLanguage, panelButton, panelText, showDevicePanel} from '../devicePanel';
import {samplePeople} from './samplePeople';
import type {AddressBook} from './types';

export type {Person, Refusal} from './types';

/** As long as the page lives. */
let isAllowed = false;
let refusals = 0;

const ask = (): Promise<boolean> =>
  new Promise(resolve => {
    const answer = (mayRead: boolean) => {
      panel.remove();
      resolve(mayRead);
    };
    const question = inLanguage(
      'آیا به این برنامه اجازه می‌دهید مخاطبان شما را بخواند؟',
      'Allow this app to read your contacts?',
    );
    const panel = showDevicePanel(question, [
      panelText(question),
      panelButton('✓', 'contacts_allow', () => answer(true)),
      panelButton('✗', 'contacts_deny', () => answer(false)),
    ]);
  });

/** The browser plays a phone that knows a few people, and doesn't ask a third time. */
export const addressBook: AddressBook = {
  read: async () => {
    if (!isAllowed && refusals < 2) {
      isAllowed = await ask();
      if (!isAllowed) refusals++;
    }
    if (isAllowed) return samplePeople;
    return refusals < 2 ? 'denied' : 'neverAskAgain';
  },
};
