export {useDeviceInsets} from './DeviceInsets';
export {FreeEdges} from './FreeEdges';
export {Navigation} from './host';
export {NavigationRoot} from './NavigationRoot';
export {OpenedWith} from './OpenedWith';
export {ScreenCover} from './ScreenCover';
export type * from './types';
