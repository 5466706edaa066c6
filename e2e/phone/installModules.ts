import {randomUUID} from 'node:crypto';
import type {Engine} from './engine';
import {expoModules} from './expoModules';
import type {PhoneState} from './phoneState';
import {reactNativeModules} from './reactNativeModules';
import {EventEmitter, NativeModule, SharedObject, SharedRef} from './sharedObjects';
import {strict} from './strict';

/** Modules that a real phone doesn't have either: the bank's own, a developer's tools, those of other platforms. */
const ABSENT = [
  'AccessibilityManager',
  'CardScannerModule',
  'EXDevLauncher',
  'ExpoGo',
  'ExpoUpdates',
  'FrameRateLogger',
  'GssModule',
  'LinkingManager',
  'ModalManager',
  'NativeCrashModule',
  'NativeModulesProxy',
  'NativeUnimoduleProxy',
  'PlatformLocalStorage',
];

/** The attributes and events of Expo's own views. */
const VIEWS: Record<string, {attributes: string[]; events: string[]}> = {
  ExpoCamera: {
    attributes: ['facing', 'barcodeScannerSettings', 'barcodeScannerEnabled', 'enableTorch'],
    events: ['onBarcodeScanned'],
  },
};

const viewConfig = (name: string) => {
  const view = VIEWS[name];
  const nativeName = (event: string) => `top${event.slice(2)}`;
  return (
    view && {
      validAttributes: Object.fromEntries([...view.attributes, ...view.events].map(key => [key, true])),
      directEventTypes: Object.fromEntries(
        view.events.map(event => [nativeName(event), {registrationName: event}]),
      ),
    }
  );
};

/** Gives each module by its name, as React Native and Expo ask for it. */
const registry = (modules: Record<string, object | null>, faults: Set<string>) => {
  const strictModules = new Map(
    Object.entries(modules).map(([name, module]) => [name, module && strict(name, module, faults)]),
  );
  return (name: string) => {
    if (!strictModules.has(name) && !ABSENT.includes(name)) faults.add(`The phone has no ${name}`);
    return strictModules.get(name) ?? null;
  };
};

const byProperty = (find: (name: string) => object | null) =>
  new Proxy({}, {get: (_, name) => (typeof name === 'string' ? find(name) : undefined)});

/** Puts the phone's native modules where the app's code looks for them. */
export const installModules = (engine: Engine, phone: PhoneState): void => {
  const {faults} = phone;
  const reactNativeModule = registry(reactNativeModules(engine, phone), faults);
  const expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: byProperty(registry(expoModules(phone), faults)),
    getViewConfig: viewConfig,
    // Only apps within another app have one.
    __expo_app_identifier__: undefined,
    uuidv4: randomUUID,
    reloadAppAsync: () => Promise.resolve(phone.restart()),
  };
  Object.assign(engine.globals, {
    __turboModuleProxy: reactNativeModule,
    nativeModuleProxy: byProperty(reactNativeModule),
    expo: strict('expo', expo, faults),
  });
};
