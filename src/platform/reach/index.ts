export {Coverable} from './Coverable';
export {moveFocusTo} from './focus';
export {OnceSeen} from './OnceSeen';
export {ReachContext} from './Reach';
export {TitleContext} from './TitleContext';
