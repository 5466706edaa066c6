import {showError, showSuccess} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {clipboard} from '../../platform/clipboard';
import {replaceNamedPlaceholders} from '../../util/placeholders';

/** Puts a number of an account on the clipboard, if it has one, and says so. */
export const copyNumber = async (
  number: string | null | undefined,
  kind: 'card' | 'iban' | 'deposit',
): Promise<void> => {
  if (!number) return;
  try {
    await clipboard.write(number);
    const values = {NUMBER_TYPE: i18n(`transfer.${kind}`)};
    showSuccess('', replaceNamedPlaceholders(i18n('general.dataCopied'), values));
  } catch {
    showError('', i18n('exceptions.general_error'));
  }
};
