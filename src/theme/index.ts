/** Agreed names: see docs/architecture.md. Code of the app itself imports from the file that defines a thing. */
export {Colors} from './Colors';
export {Constants} from './Constants';
export {CustomerColors} from './CustomerColors';
export {CustomerImages} from './CustomerImages';
export {Fonts} from './Fonts';
export {Icons} from './Icons';
export {Images} from './Images';
export {Spacing} from './Spacing';
export {Typography} from './Typography';
