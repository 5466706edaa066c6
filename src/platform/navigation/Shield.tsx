import {StyleSheet, View} from 'react-native';

/**
 * Keeps touches from everything drawn before it in its parent. A phone leaves out views that show nothing, and touches
 * go through where they would be; `collapsable` prevents that.
 */
export const Shield = () => <View collapsable={false} style={StyleSheet.absoluteFill} />;
