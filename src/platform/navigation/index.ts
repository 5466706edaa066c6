export {useDeviceInsets} from './DeviceInsets';
export {Navigation} from './host';
export {NavigationRoot} from './NavigationRoot';
export type * from './types';
