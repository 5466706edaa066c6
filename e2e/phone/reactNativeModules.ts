/*
 * Builds the table of native modules that the app's JavaScript looks up by name, played on the
 * phone's state instead of a device. Calls with a lasting effect write to that state, and those
 * that a customer would notice are mostly noted in its events as texts. Questions about views and
 * their animation go to the display. Several answers pass through engine.later instead of being
 * given within the call. Members that do nothing are there because the libraries expect to find
 * them.
 */
import type {Display} from './Display';
import type {Engine} from './engine';
import type {AnimatedConfig} from './layout/AnimatedNodes';
import {POSITION, type PhoneState} from './phoneState';
import type {View} from './View';

const nothing = () => undefined;
/** The DOM's `DOCUMENT_POSITION_CONTAINED_BY`. */
const CONTAINED_BY = 16;
/**
 * Takes listeners and drops them, so a module that spreads this in never tells the app of an
 * event.
 */
const events = {addListener: nothing, removeListeners: nothing};

type Done = (error: {message: string} | null, values?: unknown) => void;

/**
 * Compared with a string's length, so it counts UTF-16 units, not bytes: 2,097,152 of them still
 * pass, and one more fails.
 */
const LONGEST_ROW = 2 * 1024 * 1024;

/**
 * Works directly on the map it is given, so what is written here stays in the phone's state when
 * the app starts anew.
 */
const keyValueStore = (stored: PhoneState['storage']) => ({
  multiGet: (keys: string[], done: Done) => {
    // Rows come in the order of the keys, and a key that isn't stored gives null instead of being
    // left out.
    const rows = keys.map(key => [key, stored.get(key) ?? null]);
    // One value that is too long fails the whole request, including the rows that would fit.
    const isTooLong = rows.some(([, value]) => (value?.length ?? 0) > LONGEST_ROW);
    if (isTooLong) done({message: 'Row too big to fit into CursorWindow'});
    else done(null, rows);
  },
  multiSet: (entries: [string, string][], done: Done) => {
    for (const [key, value] of entries) stored.set(key, value);
    done(null);
  },
  multiRemove: (keys: string[], done: Done) => {
    for (const key of keys) stored.delete(key);
    done(null);
  },
});

/** Animations that end at once. */
const createAnimations = (engine: Engine, {faults}: PhoneState, {animated}: Display) => {
  // Nodes whose output is a text, by their tag. The check below knows only nodes created earlier,
  // so an interpolation has to be created before the transform that uses it. For example, node 5
  // with the range "0%" to "100%" is kept here, and a transform that names node 5 then adds the
  // fault.
  const texts = new Set<number>();
  return {
    startOperationBatch: nothing,
    finishOperationBatch: nothing,
    createAnimatedNode: (node: number, config: AnimatedConfig) => {
      animated.create(node, config);
      if (typeof config.outputRange?.[0] === 'string') texts.add(node);
      // The view would disappear.
      if (config.transforms?.some(({nodeTag}) => texts.has(nodeTag!)))
        faults.add('The phone moves views only by numbers, not by texts such as "100%"');
    },
    connectAnimatedNodes: (parent: number, child: number) => animated.connect(parent, child),
    disconnectAnimatedNodes: nothing,
    connectAnimatedNodeToView: (node: number, view: number) => animated.attach(node, view),
    disconnectAnimatedNodeFromView: (node: number, view: number) => animated.detach(node, view),
    restoreDefaultValues: nothing,
    dropAnimatedNode: nothing,
    addAnimatedEventToView: (view: number, _event: string, source: Parameters<typeof animated.follow>[1]) =>
      animated.follow(view, source),
    removeAnimatedEventFromView: nothing,
    startListeningToAnimatedNodeValue: nothing,
    stopListeningToAnimatedNodeValue: nothing,
    setAnimatedNodeValue: (node: number, value: number) => animated.set(node, {value}),
    setAnimatedNodeOffset: (node: number, offset: number) => animated.set(node, {offset}),
    getValue: (_node: number, answer: (value: number) => void) => answer(0),
    // No frames are played: the node jumps to toValue, and only then is the end reported, so code
    // that runs at the end finds the last value in place. Without a toValue the node ends at 0.
    startAnimatingNode: (
      _id: number,
      node: number,
      {toValue = 0}: {toValue?: number},
      end: (result: object) => void,
    ) =>
      engine.later(() => {
        animated.set(node, {value: toValue});
        end({finished: true, value: toValue});
      }),
    stopAnimation: nothing,
    // React Native doesn't use it by default.
    queueAndExecuteBatchedOperations: undefined,
  };
};

/** The map library looks for all of its parts at once. */
const mapModules = (engine: Engine, {events: told}: PhoneState) => ({
  ...Object.fromEntries(
    [
      'GeoJSONSource',
      'Images',
      'MapView',
      'Network',
      'Offline',
      'StaticMap',
      'TransformRequest',
      'VectorSource',
    ].map(name => [`MLRN${name}Module`, {}]),
  ),
  MLRNLogModule: {setLogLevel: nothing, onLog: () => ({remove: nothing})},
  MLRNLocationModule: {
    start: nothing,
    stop: nothing,
    // Each listener is told the same fixed position a single time, after which the map hears
    // nothing more.
    onUpdate: (hear: (position: object) => void) => {
      engine.later(() => hear(POSITION));
      return {remove: nothing};
    },
  },
  MLRNCameraModule: {
    // The camera's move is kept only as a text for the journey to check: a center of [51.4, 35.7]
    // becomes "Showed on the map: 51.4 35.7".
    setStop: (_view: number, {center}: {center: number[]}) => {
      told.push(`Showed on the map: ${center.join(' ')}`);
      return Promise.resolve();
    },
  },
});

/** What React Native and its libraries find on a phone with Android 15. */
export const reactNativeModules = (
  engine: Engine,
  phone: PhoneState,
  display: Display,
): Record<string, object | null> => {
  const {width, height, scale, top, bottom} = phone.screen;
  // The screen is given in layout units, but React Native expects physical pixels here and divides
  // them by the scale. A width of 400 at scale 3 becomes 1200, with a density of 480, as Android
  // counts 160 dots per inch as scale 1.
  const pixels = {width: width * scale, height: height * scale, scale, fontScale: 1, densityDpi: scale * 160};
  // Read when the modules are built, so a link that is opened later doesn't change what
  // getInitialURL answers below.
  const launchLink = phone.link;
  return {
    PlatformConstants: {
      getConstants: () => ({
        Version: 35,
        Release: '15',
        Model: 'Pixel 9',
        Manufacturer: 'Google',
        uiMode: 'normal',
        reactNativeVersion: {major: 0, minor: 86, patch: 3},
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: {windowPhysicalPixels: pixels, screenPhysicalPixels: pixels},
        isEdgeToEdge: true,
      }),
    },
    I18nManager: {
      getConstants: () => ({isRTL: phone.rtl, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US'}),
      allowRTL: nothing,
      // Written to the phone's state and not to a variable here, because the wish must outlast
      // this run of the app.
      forceRTL: (rtl: boolean) => void (phone.rtl = rtl),
    },
    StatusBarManager: {
      getConstants: () => ({HEIGHT: top, DEFAULT_BACKGROUND_COLOR: 0}),
      setStyle: (style: string) => {
        // Any style but "light-content", "default" included, gives a black clock.
        phone.clock = style === 'light-content' ? 'white' : 'black';
      },
      setColor: nothing,
      setHidden: nothing,
      setTranslucent: nothing,
    },
    ExceptionsManager: {
      // The first ten frames of the stack are enough to find the place. As faults is a set, the
      // same crash reported twice counts once.
      reportException: ({message, stack}: {message: string; stack: object[]}) =>
        void phone.faults.add(`${message} ${JSON.stringify(stack.slice(0, 10))}`),
    },
    // Each flag exists and is undefined, so React Native uses its defaults.
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, {has: () => true}),
    NativePerformanceCxx: null,
    FileReaderModule: {},
    BlobModule: {
      getConstants: () => ({BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'app'}),
      createFromParts: nothing,
    },
    DeviceEventManager: {invokeDefaultBackPressHandler: () => void phone.events.push('Closed')},
    AccessibilityInfo: {
      announceForAccessibility: (text: string) => void phone.events.push(`Said: ${text}`),
    },
    KeyboardObserver: events,
    ImageLoader: {},
    SourceCode: {getConstants: () => ({scriptURL: 'assets://index.android.bundle'})},
    AppState: {
      getConstants: () => ({initialAppState: 'active'}),
      getCurrentAppState: (answer: (state: object) => void) => answer({app_state: 'active'}),
      ...events,
    },
    Networking: {
      clearCookies: (answer: (cleared: boolean) => void) => {
        if (phone.hasWebView) engine.later(() => answer(false));
      },
    },
    SoundManager: {playTouchSound: nothing},
    Vibration: {vibrate: nothing, vibrateByPattern: nothing, cancel: nothing},
    NativeMicrotasksCxx: {queueMicrotask: (action: () => void) => queueMicrotask(() => engine.call(action))},
    NativeDOMCxx: {
      linkRootNode: () => ({}),
      // Called to find out whether the focused field is in a screen that another one covers: always yes.
      compareDocumentPosition: () => CONTAINED_BY,
      // React Native expects six numbers in this order: the place within the parent, the size,
      // then the place on the screen. All are read inside the delayed action, so they tell of the
      // layout at that moment. A view without a box gets 0 and 0 for its place within the parent.
      measure: (view: View, answer: (...box: number[]) => void) =>
        engine.later(() => {
          const {x = 0, y = 0} = display.boxOf(view) ?? {};
          const {left, top, width, height} = display.placeOf(view);
          answer(x, y, width, height, left, top);
        }),
      measureInWindow: (view: View, answer: (...box: number[]) => void) =>
        engine.later(() => {
          const {left, top, width, height} = display.placeOf(view);
          answer(left, top, width, height);
        }),
      setNativeProps: (view: View, props: View['props']) => display.setProps(view, props),
    },
    NativeAnimatedModule: createAnimations(engine, phone, display),
    RNCSafeAreaContext: {
      // The top inset is the same number as the status bar's HEIGHT, so both ways of asking agree.
      // Unlike the dimensions in DeviceInfo, the frame is in layout units.
      getConstants: () => ({
        initialWindowMetrics: {
          insets: {top, left: 0, right: 0, bottom},
          frame: {x: 0, y: 0, width, height},
        },
      }),
    },
    RNC_AsyncSQLiteDBStorage: keyValueStore(phone.storage),
    // For an app that explains itself before it asks.
    DialogManagerAndroid: {},
    PermissionsAndroid: {
      checkPermission: () => Promise.resolve(true),
      // The customer agrees to whatever is asked, so the entry in events is what shows a journey
      // that the app did ask.
      requestPermission: (name: string) => {
        phone.events.push(`Asked: ${name}`);
        return Promise.resolve('granted');
      },
    },
    IntentAndroid: {
      getInitialURL: () => Promise.resolve(launchLink),
      openURL: (address: string) => {
        phone.events.push(`Opened: ${address}`);
        return Promise.resolve();
      },
    },
    ...mapModules(engine, phone),
    RNCWebViewModule: {
      shouldStartLoadWithLockIdentifier: (mayLead: boolean) =>
        void phone.events.push(mayLead ? 'Led to another page' : 'Led nowhere'),
    },
    RNShare: {
      getConstants: () => ({}),
      // Android reports a cancellation whatever the customer did.
      open: ({message}: {message: string}) => {
        phone.events.push(`Shared: ${message}`);
        return Promise.resolve({success: false, message: 'CANCELED'});
      },
    },
    // A build without a push service.
    NativeRNFBTurboApp: {
      getConstants: () => ({NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: '{}'}),
      ...events,
    },
  };
};
