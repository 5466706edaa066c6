import {setTimeout as wait} from 'node:timers/promises';
import {startEngine, type Engine} from './engine';
import {findUnheard, isHidden, textOf} from './hearing';
import {installModules} from './installModules';
import {freshPhone, type PhoneState} from './phoneState';
import type {EventEmitter} from './sharedObjects';
import {createViews, type View, type Views} from './views';

/** Parts of the app's code that the phone calls by name. */
type CallableModules = Record<string, () => Record<string, (...details: unknown[]) => void>>;

/** The name of a view, as the customer reads or hears it. */
const nameOf = (view: View): unknown =>
  view.kind === 'RCTText' ? textOf(view) : view.props.accessibilityLabel;

/**
 * A phone without a screen: the app's Android code runs in its engine, among native parts that are played here. It
 * shows what no browser can: that the app uses these parts as they are on a phone.
 */
export class Phone {
  private readonly state: PhoneState;
  private engine!: Engine;
  private views!: Views;
  private modules!: CallableModules;

  /** Starts the app from its code, as it is bundled for the phone's system. */
  constructor(
    private readonly code: string,
    toBank: PhoneState['toBank'],
    system: PhoneState['system'] = 'android',
  ) {
    this.state = freshPhone({system, toBank, restart: () => void setImmediate(() => this.restart())});
    this.start();
  }

  get faults(): string[] {
    return [...this.state.faults];
  }

  get events(): readonly string[] {
    return this.state.events;
  }

  /** What the app keeps on the phone: its files and its settings. */
  get kept(): Pick<PhoneState, 'files' | 'storage' | 'secrets'> {
    return this.state;
  }

  /** All that the customer can read or hear, from top to bottom. */
  get shown(): string[] {
    return this.visible().map(nameOf).filter(Boolean).map(String);
  }

  async press(name: string): Promise<void> {
    // A sheet may have the same name as its button.
    const view = await this.findWhere(view => nameOf(view) === name && view.props.role !== 'dialog', name);
    const touch = {target: view.tag, identifier: 0, pageX: 200, pageY: 400, timestamp: performance.now()};
    this.views.send(view, 'topTouchStart', {...touch, touches: [touch], changedTouches: [touch]});
    this.views.send(view, 'topTouchEnd', {...touch, touches: [], changedTouches: [touch]});
  }

  async type(name: string, text: string): Promise<void> {
    const view = await this.find(name);
    this.views.send(view, 'topFocus', {});
    this.views.send(view, 'topChange', {text, eventCount: 1});
    this.views.send(view, 'topBlur', {});
  }

  /** The customer has begun to type, and the keyboard stays. */
  async openKeyboard(): Promise<void> {
    await this.happen('AndroidTextInput', 'topFocus', {});
    const endCoordinates = {screenX: 0, screenY: 592, width: 412, height: 300};
    this.call('RCTDeviceEventEmitter', 'emit', 'keyboardDidShow', {duration: 0, endCoordinates});
  }

  /** Answers the phone's question for its owner, as soon as it asks: with their finger, or what it says instead. */
  async showFinger(refusal?: string): Promise<void> {
    await this.awaitQuestion();
    this.state.sensor.answer(refusal);
  }

  /** Another window of the phone covers its question for the finger for a moment. */
  async coverQuestion(): Promise<void> {
    await this.awaitQuestion();
    this.leaveApp();
    await wait(300);
    this.returnToApp();
    await wait(300);
  }

  leaveApp(): void {
    this.state.sensor.isCovered = true;
    this.call('RCTDeviceEventEmitter', 'emit', 'appStateDidChange', {app_state: 'background'});
    this.engine.holdTimers();
  }

  /** If a shortcut of the launcher was pressed, the app hears of it before it becomes active. */
  returnToApp(shortcut?: string): void {
    this.state.sensor.isCovered = false;
    this.engine.releaseTimers();
    if (shortcut) {
      const {modules} = this.engine.globals.expo as {modules: Record<string, EventEmitter>};
      const action = {id: shortcut, title: '', params: {url: shortcut, offered: '2'}};
      this.engine.call(() => modules.ExpoQuickActions!.emit('onQuickAction', action));
    }
    this.call('RCTDeviceEventEmitter', 'emit', 'appStateDidChange', {app_state: 'active'});
  }

  addFinger(): void {
    this.state.ownSecrets.clear();
  }

  /** The weak one is a simple camera that looks for the owner's face. */
  setSensor(kind: 'weak' | 'strong'): void {
    this.state.biometricLevel = kind === 'weak' ? 2 : 3;
  }

  setNetwork(type: 'WIFI' | 'UNKNOWN' | 'NONE'): void {
    const isConnected = type === 'WIFI';
    this.state.network = {type, isConnected, isInternetReachable: isConnected};
  }

  /** In pixels. */
  setPhotoWidth(width: number): void {
    this.state.photoWidth = width;
  }

  /** Sends an event to one of the phone's own views, such as the camera; `times` repeats it. */
  async happen(kind: string, event: string, details: object, times = 1): Promise<void> {
    const view = await this.findWhere(candidate => candidate.kind === kind, kind);
    for (let time = 0; time < times; time++) this.views.send(view, event, details);
  }

  /** Tells the app, as the phone does, that a web page within it has sent a message or follows a link. */
  async tellOfPage(method: 'onMessage' | 'onShouldStartLoadWithRequest', nativeEvent: object): Promise<void> {
    const {props} = await this.findWhere(({kind}) => kind === 'RNCWebView', 'a page');
    const {messagingModuleName} = props;
    this.call('RNCWebViewMessagingModule', method, {messagingModuleName, nativeEvent});
  }

  /** The customer presses a link for this app, such as in an SMS. */
  openLink(url: string): void {
    this.state.link = url;
    this.call('RCTDeviceEventEmitter', 'emit', 'url', {url});
  }

  pressBack(): void {
    this.call('RCTDeviceEventEmitter', 'emit', 'hardwareBackPress');
  }

  find(name: string): Promise<View> {
    return this.findWhere(view => nameOf(view) === name, name);
  }

  /** Waits until such a view shows. Of several, it is the one drawn last, which lies on top. */
  async findWhere(isWanted: (view: View) => boolean, name: string): Promise<View> {
    for (let tries = 0; tries < 100 && this.faults.length === 0; tries++) {
      const views = this.visible();
      const view = views.findLast(isWanted);
      if (view) {
        const unheard = this.state.system === 'android' ? views.map(findUnheard) : [];
        for (const fault of unheard) if (fault) this.state.faults.add(fault);
        return view;
      }
      await wait(100);
    }
    throw new Error([`The phone doesn't show "${name}".`, ...this.faults, ...this.shown].join('\n'));
  }

  /** Starts the app anew, perhaps by a notification or a shortcut. */
  restart(opened: PhoneState['opened'] = null, shortcut: PhoneState['shortcut'] = null): void {
    this.engine.stop();
    // The phone's question closes with the app.
    this.state.sensor.forget();
    Object.assign(this.state, {opened, shortcut});
    this.start();
  }

  switchWebViewOff(): void {
    this.state.hasWebView = false;
  }

  loseGoogle(): void {
    this.state.hasGoogle = false;
  }

  turnOff(): void {
    this.engine.stop();
  }

  private async awaitQuestion(): Promise<void> {
    for (let tries = 0; tries < 100 && !this.state.sensor.isAsking; tries++) await wait(100);
    if (!this.state.sensor.isAsking) throw new Error('The phone asks nobody for a finger.');
  }

  private start(): void {
    this.engine = startEngine();
    this.views = createViews(this.engine, this.state);
    this.modules = {};
    installModules(this.engine, this.state);
    this.engine.globals.RN$registerCallableModule = (name: string, module: CallableModules[string]) =>
      void (this.modules[name] = module);
    this.engine.run(this.code);
    this.call('AppRegistry', 'runApplication', 'main', {rootTag: 1, initialProps: {}, fabric: true});
  }

  private call(module: string, method: string, ...details: unknown[]): void {
    this.engine.call(() => this.modules[module]!()[method]!(...details));
  }

  private visible(views = this.views.roots()): View[] {
    return views.filter(view => !isHidden(view)).flatMap(view => [view, ...this.visible(view.children)]);
  }
}
