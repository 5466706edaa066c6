import {missingCardsError} from '../../domain/accounts/allCards';
import {i18n} from '../../i18n/i18n';
import {LoadFailure} from './LoadFailure';

/** Beside a list of cards from which some may be missing, because the bank has told only the others. */
export const MissingCards = ({onRetry}: {onRetry: () => unknown}) => {
  const error = missingCardsError();
  if (error === undefined) return null;
  return (
    <LoadFailure isPartial title={i18n('accountInfoScreen.errorSomeCards')} error={error} onRetry={onRetry} />
  );
};
