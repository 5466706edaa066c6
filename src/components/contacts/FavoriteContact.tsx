import {useEffect, useEffectEvent, useState} from 'react';
import {showSuccess} from '../../core/overlays/show';
import {useInquiry} from '../../core/useInquiry';
import {onOutdated} from '../../domain/outdated';
import {i18n} from '../../i18n/i18n';
import {outdateRequests} from '../../server/changesUnderWay';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {convertNumbersToEnglish} from '../../util/digits';
import {LinkButton} from '../basics/LinkButton';
import {ScreenLoader} from '../frame/ScreenLoader';
import {askBefore} from '../overlays/askBefore';
import {askForName, type FoundAccount} from './askForName';
import {heldBy, removeFromContacts} from './heldBy';

/** Adds the account of somebody whom the customer has paid to the contact book, or removes it again. */
export const FavoriteContact = ({kind, owner, number: shown}: FoundAccount) => {
  const number = convertNumbersToEnglish(shown);
  /** Undefined while nobody knows: then "Add" looks it up first, so that nobody is saved twice. */
  const [isKept, setKept] = useState<boolean>();
  const {ask} = useInquiry('here');
  const {isAsking, ask: askFirst, forget} = useInquiry();
  const isHeld = async () => (await heldBy(number)) !== undefined;
  /** Says nothing if it fails: over a receipt, it would look as if the payment had. */
  const reload = () =>
    ask(
      () => isHeld().catch(() => undefined),
      held => setKept(before => held ?? (before || undefined)),
    );
  const begin = useEffectEvent(reload);
  useEffect(() => {
    void begin();
    return onOutdated(() => void begin());
  }, [number]);

  const askForRemoval = () =>
    askBefore({
      picture: Images.modalImages.removeFromContacts,
      question: i18n('transfer.removeFavouriteContact'),
      act: () => removeFromContacts(number),
      texts: 'exceptions.doneOnce',
      reload,
      unanswered: 'asksAgain',
      done: () => {
        setKept(false);
        showSuccess(i18n('general.signUpSuccess'));
      },
    });
  const add = () => askForName({account: {number, kind, owner}, reload, onSaved: () => setKept(true)});
  const addUnlessHeld = () => {
    // The first look-up may still hang, though the network is well again by now.
    outdateRequests();
    return askFirst(isHeld, held => {
      setKept(held);
      if (!held) add();
    });
  };
  return (
    <>
      <LinkButton
        icon={isKept ? Icons.addedToContacts : Icons.addToContacts}
        title={i18n(isKept ? 'transfer.removeFromContacts' : 'transfer.addToContacts')}
        onPress={isKept === undefined ? addUnlessHeld : isKept ? askForRemoval : add}
      />
      <ScreenLoader loading={isAsking} onCancel={forget} />
    </>
  );
};
