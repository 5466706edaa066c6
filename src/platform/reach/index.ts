export {Coverable} from './Coverable';
export {moveFocusTo} from './focus';
export {OnceSeen} from './OnceSeen';
export {ReachContext} from './Reach';
export {Resting} from './Resting';
export {TitleContext} from './TitleContext';
