import type {SigningSdk} from './types';

const fail = () => Promise.reject(new Error('This build has no component for digital signatures.'));

export const unavailable: SigningSdk = {certificateIsExist: fail, signPKCS7: fail, logOut: fail};
