export {Coverable} from './Coverable';
export {moveFocusTo} from './focus';
export {ReachContext} from './Reach';
export {TitleContext} from './TitleContext';
