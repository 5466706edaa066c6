import {useEffect, useEffectEvent, useState} from 'react';
import {showAlert} from '../../core/overlays/show';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import {i18n} from '../../i18n/i18n';
import {afterPassword} from '../../server/afterPassword';

const refreshBalances = () => afterPassword(() => BalanceUtils.getDepositListLite());

/**
 * What the customer has to know of a payment that the bank hasn't answered. It stands in the sheet until one has been
 * made, whatever else they try there. Whoever leaves the sheet before, or loses it with the session, reads it once more.
 */
export const useUnheardPayment = () => {
  const [warning, warn] = useState<string>();
  const remind = useEffectEvent(() => {
    if (warning === undefined) return;
    showAlert({
      title: i18n('general.alert'),
      message: warning,
      mustBeRead: true,
      buttons: [{text: i18n('general.close'), style: 'warning'}],
    });
  });
  useEffect(() => () => remind(), []);
  useEffect(() => {
    if (warning === undefined) return undefined;
    // Those in sight are from before it, and it may be made later.
    refreshBalances();
    return refreshBalances;
  }, [warning]);
  return {warning, warn};
};
