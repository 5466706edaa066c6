import {addBackHandler} from '../backButton';
import {inLanguage, panelButton, panelText, showDevicePanel} from '../devicePanel';
import {samplePeople} from './samplePeople';
import type {AddressBook} from './types';

export type {Person, Refusal} from './types';

/** Kept in memory only: after a reload the page asks again. */
let isAllowed = false;
let refusals = 0;

const ask = (): Promise<boolean> =>
  new Promise(resolve => {
    const answer = (mayRead: boolean) => {
      backButton.remove();
      panel.remove();
      resolve(mayRead);
    };
    const backButton = addBackHandler(() => {
      answer(false);
      return true;
    });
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

/** Stands in for a phone's address book with a few sample contacts. After two refusals it doesn't ask again. */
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
