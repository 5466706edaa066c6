export {unavailable as signingSdk} from './unavailable';
