/*
 * Draws `MyLanguage` in a box with a fixed height of 100.
 */
import {View} from 'react-native';
import {MyLanguage} from '../../src/components/frame/language/MyLanguage';

export const Languages = () => (
  <View style={{height: 100}}>
    <MyLanguage />
  </View>
);
