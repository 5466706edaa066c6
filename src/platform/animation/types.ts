/** Whether animations of `transform` and `opacity` run beside the code, so that busy code never makes them stutter. */
export type UseNativeDriver = boolean;
