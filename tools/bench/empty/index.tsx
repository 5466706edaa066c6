import {registerRootComponent} from 'expo';
import {Text, View} from 'react-native';

/** What any page of the framework costs. */
const Empty = () => (
  <View>
    <Text>Empty</Text>
  </View>
);

registerRootComponent(Empty);
