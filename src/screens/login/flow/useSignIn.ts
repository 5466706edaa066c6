import {useSyncExternalStore} from 'react';
import type {SignIn, SignInState} from './SignIn';

/** Draws its component again as the login goes on. */
export const useSignIn = (flow: SignIn): SignInState =>
  useSyncExternalStore(flow.subscribe, () => flow.state);
