import {askBefore} from '../../../components/overlays/askBefore';
import {i18n} from '../../../i18n/i18n';
import {Images} from '../../../theme/Images';
import {replaceNamedPlaceholders} from '../../../util/placeholders';

/** Asks before a saved transfer is removed, and removes it. */
export const askForRemoval = (
  title: string,
  removal: Pick<Parameters<typeof askBefore>[0], 'act' | 'reload' | 'done'>,
): void =>
  askBefore({
    picture: Images.modalImages.transferRemoveFromFavourites,
    question: i18n('transfer.removeFavouriteTransfer'),
    explanation: replaceNamedPlaceholders(i18n('transfer.removeFavouriteTransferConfirm'), {
      TRANSFER_NAME: title,
    }),
    texts: 'exceptions.doneOnce',
    unanswered: 'asksAgain',
    ...removal,
  });
