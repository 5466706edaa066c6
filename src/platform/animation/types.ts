/**
 * Whether animations of `transform` and `opacity` run on the native thread, where busy JavaScript can't make them
 * stutter.
 */
export type UseNativeDriver = boolean;
