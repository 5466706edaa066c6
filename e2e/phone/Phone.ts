import {setTimeout as wait} from 'node:timers/promises';
import {Display} from './Display';
import {drawScreen} from './draw';
import {startEngine, type Engine} from './engine';
import {describe, findObstacle, scrollTo, touchMiddle, type Touch} from './finger';
import {findUnheard, isHidden, textOf} from './hearing';
import {installModules} from './installModules';
import {isField, isSwitch} from './layout/layOut';
import type {Size} from './layout/yoga';
import {freshPhone, type PhoneState} from './phoneState';
import type {EventEmitter} from './sharedObjects';
import {SCREENS, type Screen} from './screens';
import type {View} from './View';
import {installViews} from './views';

/** Parts of the app's code that the phone calls by name. */
type CallableModules = Record<string, () => Record<string, (...details: unknown[]) => void>>;

/** The name of a view, as the customer reads or hears it. */
const nameOf = (view: View): unknown =>
  view.kind === 'RCTText' ? textOf(view) : view.props.accessibilityLabel;

const PRESSED = ['button', 'tab', 'link', 'radio', 'checkbox'];

const isDisabled = ({props}: View): boolean =>
  (props.accessibilityState as {disabled?: boolean} | undefined)?.disabled === true;

const isToPress = (view: View): boolean =>
  isField(view) ||
  isSwitch(view) ||
  PRESSED.includes(String(view.props.role ?? view.props.accessibilityRole));

/**
 * A phone that is touched and typed into, but needs no screen: the code that phones get runs in their engine, among native
 * parts that are played here. It shows what no browser can: that the app uses these parts as they are on a phone.
 */
export class Phone {
  private readonly state: PhoneState;
  private engine!: Engine;
  private display!: Display;
  private modules!: CallableModules;

  /** Starts the app from its code, as it is bundled for the phone's system. */
  constructor(
    private readonly code: string,
    toBank: PhoneState['toBank'],
    system: PhoneState['system'] = 'android',
    screen: Screen = SCREENS[system],
  ) {
    const restart = () => void setImmediate(() => this.restart());
    this.state = freshPhone({system, screen, toBank, restart});
    this.start();
  }

  get faults(): string[] {
    return [...this.state.faults];
  }

  get events(): readonly string[] {
    return this.state.events;
  }

  get clock(): PhoneState['clock'] {
    return this.state.clock;
  }

  /** What the app keeps on the phone: its files and its settings. */
  get kept(): Pick<PhoneState, 'files' | 'storage' | 'secrets'> {
    return this.state;
  }

  /** All that the customer can read or hear, from top to bottom. */
  get shown(): string[] {
    return this.visible().map(nameOf).filter(Boolean).map(String);
  }

  /** Presses in the middle of what has this name, and scrolls there before. Fails if no finger gets at it. */
  async press(name: string | RegExp): Promise<void> {
    const isNamed = (view: View) => {
      const own = String(nameOf(view));
      return typeof name === 'string' ? own === name : name.test(own);
    };
    // A sheet may have the same name as its button.
    await this.touch(view => isNamed(view) && view.props.role !== 'dialog', String(name));
  }

  /**
   * Presses into a field, types key by key ("\b" deletes), and closes the keyboard. A quick hand types every other key
   * before the field has got the app's answer to the one before.
   */
  async type(name: string, text: string, hand: 'calm' | 'quick' = 'calm'): Promise<void> {
    await this.press(name);
    for (const [index, key] of [...text].entries()) {
      await wait(hand === 'quick' && index % 2 === 1 ? 5 : 25);
      this.display.keyboard.press(key);
    }
    await wait(25);
    this.display.keyboard.close();
  }

  /** The customer has begun to type, and the keyboard stays. */
  async openKeyboard(): Promise<void> {
    await this.touch(isField, 'a field');
  }

  /** The text of a field. */
  async read(name: string): Promise<string> {
    return this.display.keyboard.read(await this.find(name));
  }

  /** What the screen shows, as a page for a browser of the same size. */
  draw(): {page: string; size: Size} {
    return {page: drawScreen(this.display.look().screen, this.display.device), size: this.state.screen};
  }

  /** What is to be pressed, but no finger gets at. */
  get outOfReach(): string[] {
    return this.visible()
      .filter(view => isToPress(view) && !isDisabled(view))
      .map(view => ({view, why: findObstacle(view, this.display)}))
      .filter(({why}) => why)
      .map(({view, why}) => `"${describe(view)}" ${why}`);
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
    for (let time = 0; time < times; time++) this.display.send(view, event, details);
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
    return (await this.findAll(isWanted, name))[0]!;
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

  /** Waits until such views show, and gives the topmost first. */
  private async findAll(isWanted: (view: View) => boolean, name: string): Promise<View[]> {
    for (let tries = 0; tries < 100 && this.faults.length === 0; tries++) {
      const views = this.visible();
      const found = views.filter(isWanted).reverse();
      if (found.length > 0) {
        const unheard = this.state.system === 'android' ? views.map(findUnheard) : [];
        for (const fault of unheard) if (fault) this.state.faults.add(fault);
        return found;
      }
      await wait(100);
    }
    throw new Error([`The phone doesn't show "${name}".`, ...this.faults, ...this.shown].join('\n'));
  }

  /** Touches such a view as soon as it can be pressed and a finger gets at it, after scrolling if need be. */
  private async touch(isWanted: (view: View) => boolean, name: string): Promise<void> {
    const begin = Date.now();
    let why: string | undefined;
    while (Date.now() - begin < 15_000) {
      const found = await this.findAll(isWanted, name);
      const views = found.filter(view => ![view, ...this.display.around(view)].some(isDisabled));
      const touch = views
        .map(view => touchMiddle(view, this.display))
        .find(touched => typeof touched !== 'string');
      if (touch) return this.feel(touch);
      const within = views.find(view => !findObstacle(view, this.display));
      if (within) scrollTo(within, this.display);
      else why = views[0] ? findObstacle(views[0], this.display) : 'is disabled';
      await wait(100);
    }
    throw new Error([`No finger gets at "${name}": it ${why}.`, ...this.shown].join('\n'));
  }

  private feel({view, x, y, isHeardBySystem}: Touch): void {
    const touch = {target: view.tag, identifier: 0, pageX: x, pageY: y, timestamp: performance.now()};
    this.display.send(view, 'topTouchStart', {...touch, touches: [touch], changedTouches: [touch]});
    this.display.send(view, 'topTouchEnd', {...touch, touches: [], changedTouches: [touch]});
    if (!isHeardBySystem) return;
    if (isSwitch(view)) this.display.send(view, 'topChange', {value: !(view.props.value ?? view.props.on)});
    if (isField(view) && view.props.editable !== false)
      this.display.keyboard.focus(view, this.display.letterAt(view, x));
  }

  private async awaitQuestion(): Promise<void> {
    for (let tries = 0; tries < 100 && !this.state.sensor.isAsking; tries++) await wait(100);
    if (!this.state.sensor.isAsking) throw new Error('The phone asks nobody for a finger.');
  }

  private start(): void {
    this.engine = startEngine();
    this.display = new Display(this.engine, this.state, isOpen => this.moveKeyboard(isOpen));
    this.modules = {};
    installViews(this.engine, this.state, this.display);
    installModules(this.engine, this.state, this.display);
    this.engine.globals.RN$registerCallableModule = (name: string, module: CallableModules[string]) =>
      void (this.modules[name] = module);
    this.engine.run(this.code);
    this.call('AppRegistry', 'runApplication', 'main', {rootTag: 1, initialProps: {}, fabric: true});
  }

  private moveKeyboard(isOpen: boolean): void {
    const {system, screen} = this.state;
    const height = isOpen ? 300 : 0;
    const endCoordinates = {screenX: 0, screenY: screen.height - height, width: screen.width, height};
    const details = {duration: 0, easing: 'keyboard', endCoordinates, startCoordinates: endCoordinates};
    for (const when of system === 'ios' ? ['Will', 'Did'] : ['Did'])
      this.call('RCTDeviceEventEmitter', 'emit', `keyboard${when}${isOpen ? 'Show' : 'Hide'}`, details);
  }

  private call(module: string, method: string, ...details: unknown[]): void {
    this.engine.call(() => this.modules[module]!()[method]!(...details));
  }

  private visible(views = this.display.views): View[] {
    return views.filter(view => !isHidden(view)).flatMap(view => [view, ...this.visible(view.children)]);
  }
}
