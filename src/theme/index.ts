/** Every table of the theme under one name. Code inside src imports from the files themselves. */
export {Colors} from './Colors';
export {Constants} from './Constants';
export {CustomerColors} from './CustomerColors';
export {CustomerImages} from './CustomerImages';
export {Fonts} from './Fonts';
export {Icons} from './Icons';
export {Images} from './Images';
export {Spacing} from './Spacing';
export {Typography} from './Typography';
