import {useState} from 'react';
import {showSuccess} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';

/**
 * Tells that a password or user name has been changed: in a notice, and in place of the form's `help` while that is empty.
 * Whoever missed the notice would type the old one until the bank blocks them.
 */
export const useChangeTold = (help: string) => {
  const [told, setTold] = useState<string>();
  return {
    tell: (message: string) => {
      setTold(message);
      showSuccess(i18n('general.success'), message);
    },
    helpFor: (typed: object) => (told && Object.values(typed).every(text => text === '') ? told : help),
  };
};
