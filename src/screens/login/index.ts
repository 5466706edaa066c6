/**
 * Keep both in one bundle: when a session ends while the phone is offline, the password screen must be loaded already.
 */
export {LoginScreen} from './LoginScreen';
export {LoginModal} from './renewal/LoginModal';
