export {useDeviceInsets} from './DeviceInsets';
export {Navigation} from './host';
export {NavigationRoot} from './NavigationRoot';
export {ScreenCover} from './ScreenCover';
export type * from './types';
