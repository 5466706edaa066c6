import {device} from '../platform/device';

/** How the device names itself to the bank. */
export const DeviceInfo = {
  getUniqueId: (): Promise<string> => device.getUniqueId(),
  getModel: (): string => device.model,
  getOsVersion: (): string => device.osVersion,
  getManufacturer: (): Promise<string> => Promise.resolve(device.manufacturer),
};
