/** Whether the device is rooted or jailbroken, so that other apps can reach into this one. */
export type IsDeviceCompromised = () => Promise<boolean>;
