import {Alert} from 'react-native';
import type {ShowSystemAlert} from './types';

export const showSystemAlert: ShowSystemAlert = ({title, message, buttonLabel, onPress}) =>
  Alert.alert(title, message, [{text: buttonLabel, onPress}], {cancelable: false});
