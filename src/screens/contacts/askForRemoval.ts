import {askBefore} from '../../components/overlays/askBefore';
import {i18n} from '../../i18n/i18n';
import {Images} from '../../theme/Images';

/** Asks before something is taken out of the contact book, and does it. */
export const askForRemoval = (
  question: string,
  remove: () => Promise<string>,
  onRemoved: (contactId: string) => unknown,
): void =>
  askBefore({
    title: i18n('general.remove'),
    picture: Images.modalImages.recycleBin,
    question,
    yes: i18n('general.remove'),
    no: i18n('general.cancel'),
    act: remove,
    texts: 'exceptions.doneOnce',
    unanswered: 'asksAgain',
    done: onRemoved,
  });
