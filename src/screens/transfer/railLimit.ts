import type {limitedRails} from '../../domain/transfers/rails';
import {i18n} from '../../i18n/i18n';
import {formatAmountWithCurrency} from '../../util/amounts';
import {replacePlaceholders} from '../../util/placeholders';

/** Says how much, or how little, can go this way to another bank. */
export const railLimit = ({name, bound}: ReturnType<typeof limitedRails>[number]): string =>
  replacePlaceholders(
    i18n(`transfer.help.depositToIban.${name}.description`),
    formatAmountWithCurrency(Number(bound)),
  );
