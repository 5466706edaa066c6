import {SessionManager} from '../../server/SessionManager';
import {readProfiles} from './profiles';

/**
 * Whoever has proven to the bank who they are needn't open the generator, too. It may hold the codes of somebody else,
 * though: a family's phone makes them for one, and another logs in.
 */
export const isOwnerLoggedIn = async (): Promise<boolean> => {
  if (!SessionManager.isLogin() || SessionManager.isTemporarySession()) return false;
  const customer = SessionManager.getLoginParams()?.cif;
  try {
    const profiles = Object.values(await readProfiles());
    return profiles.every(({cif}) => !cif || !customer || cif === customer);
  } catch {
    return false;
  }
};
