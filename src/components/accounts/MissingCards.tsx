import {missingCardsError} from '../../domain/accounts/allCards';
import {i18n} from '../../i18n/i18n';
import {LoadFailure} from './LoadFailure';

/** Shown next to a list of cards if some of them couldn't be loaded. */
export const MissingCards = ({onRetry}: {onRetry: () => unknown}) => {
  const error = missingCardsError();
  if (error === undefined) return null;
  return (
    <LoadFailure isPartial title={i18n('accountInfoScreen.errorSomeCards')} error={error} onRetry={onRetry} />
  );
};
