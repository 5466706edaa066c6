import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * The device's key/value store: texts by key, the same on phone and in the browser. Never for secrets. For what the
 * facilities themselves keep: the app stores by the keys that `src/store/storage.ts` lets in.
 */
export const platformStorage = AsyncStorage;
