import {showError, showSuccess} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {clipboard} from '../../platform/clipboard';
import {replaceNamedPlaceholders} from '../../util/placeholders';

/** Puts a number on the clipboard, and says so by the name of its kind. */
export const copyToClipboard = async (number: string, kindName: string): Promise<void> => {
  try {
    await clipboard.write(number);
    showSuccess('', replaceNamedPlaceholders(i18n('general.dataCopied'), {NUMBER_TYPE: kindName}));
  } catch {
    showError('', i18n('exceptions.general_error'));
  }
};

/** The same for a number of an account, if it has one. */
export const copyNumber = async (
  number: string | null | undefined,
  kind: 'card' | 'iban' | 'deposit',
): Promise<void> => {
  if (number) await copyToClipboard(number, i18n(`transfer.${kind}`));
};
