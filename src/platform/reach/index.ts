export {Coverable} from './Coverable';
export {moveFocusInto} from './focus';
export {ReachContext} from './Reach';
