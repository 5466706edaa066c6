import {BackHandler} from 'react-native';
import {addHandler, pressBack} from './handlers';
import type {BackButton} from './types';

BackHandler.addEventListener('hardwareBackPress', pressBack);

export const addBackHandler: BackButton['addBackHandler'] = addHandler;
export {pressBack};
