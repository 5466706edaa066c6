/**
 * They are loaded together. When a session ends the phone may be offline, and the customer has to be asked for the
 * password all the same.
 */
export {LoginScreen} from './LoginScreen';
export {LoginModal} from './renewal/LoginModal';
