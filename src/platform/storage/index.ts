import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's key/value store: texts by key, the same on phone and in the browser. Never for secrets. */
export const storage = AsyncStorage;
