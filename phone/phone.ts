import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import vm from 'node:vm';
import {Clock} from './clock';
import {layOut, type Size, textOf} from './layout';
import {nativeGlobals, type Properties, type View} from './native';

export type System = 'android' | 'ios';
type Listener = (handle: unknown, event: string, details: Properties) => void;
type Module = Record<string, (...values: unknown[]) => void>;

/** The client's realm has a class of its own for errors. Those of the native half have to count there, or go unnamed. */
const FOREIGN_ERRORS = `{
const usual = Error[Symbol.hasInstance];
const isError = value => Object.prototype.toString.call(value) === '[object Error]';
Object.defineProperty(Error, Symbol.hasInstance, {
  value(value) {
    return this === Error ? isError(value) : usual.call(this, value);
  },
});
}`;

const bundleOf = (system: System) => {
  const folder = join(import.meta.dirname, '../dist/phones/_expo/static/js', system);
  const [name = ''] = readdirSync(folder).filter(file => file.endsWith('.js'));
  return readFileSync(join(folder, name), 'utf8');
};

interface Model {
  screen: Size;
  /** What the system keeps for itself at both ends. */
  covered: {top: number; bottom: number};
}
interface Place {
  x: number;
  y: number;
}
interface Touch {
  view: View;
  identifier: number;
  pageX: number;
  pageY: number;
  target: number;
  timestamp: number;
}
interface Seen {
  view: View;
  around: View[];
}

const nameOf = (view: View) =>
  String(view.props.accessibilityLabel ?? (view.viewName === 'RCTText' ? textOf(view) : ''));
const isField = ({viewName}: View) => viewName.includes('TextInput');

const KEYBOARD = 262;

/** A phone that runs the client's own bundle, and the hand that uses it. */
export class Phone {
  readonly clock = new Clock();
  readonly errors: string[] = [];
  readonly stored = new Map<string, string>();
  readonly isAndroid: boolean;
  readonly screen: Size;
  readonly covered: Model['covered'];
  readonly realm: vm.Context;
  /** The client has taken the place of the phone's own first picture. */
  hasStarted = false;
  /** The colours that fields and dialogs of the system take. */
  scheme = 'dark';
  /** Pictures in the album. */
  kept = 0;
  private views: View[] = [];
  private isNew = false;
  private readonly places = new Map<number, string>();
  private tell: Listener = () => {};
  private readonly modules = new Map<string, () => Module>();

  constructor(system: System, server: string, {screen, covered}: Model) {
    this.isAndroid = system === 'android';
    this.screen = screen;
    this.covered = covered;
    this.realm = vm.createContext(Object.assign(Object.create(null), nativeGlobals(this)));
    vm.runInContext(FOREIGN_ERRORS, this.realm);
    vm.runInContext(bundleOf(system).replaceAll('https://wallet.example', server), this.realm, {
      filename: `${system}.js`,
    });
    if (this.errors[0]) throw new Error(this.errors[0]);
    this.call('AppRegistry', 'runApplication', 'main', {rootTag: 1, initialProps: {}, fabric: true}, 0);
  }

  // What the native half tells.
  readonly register = (name: string, module: () => Module) => this.modules.set(name, module);
  readonly listen = (listener: Listener) => {
    this.tell = listener;
  };
  readonly fail = (error: unknown) => {
    const text = String((error as Error)?.stack ?? error);
    // React Navigation asks for a library that the client does without.
    if (!text.includes('RNCMaskedView')) this.errors.push(text);
  };
  readonly show = (views: View[]) => {
    layOut(views, this.screen);
    this.views = views;
    this.isNew = true;
  };

  private call(module: string, name: string, ...values: unknown[]) {
    this.modules
      .get(module)?.()
      [name]?.(...values);
  }
  /** Tells the client of something that has happened to the phone. */
  emit(event: string, details?: object) {
    this.call('RCTDeviceEventEmitter', 'emit', event, details);
  }
  dispatch(view: View, event: string, details: Properties = {}) {
    this.tell(view.handle, event, {target: view.tag, ...details});
  }

  /** Tells the client where its views have come to stand, and whether there was anything to tell. */
  private readonly tellLayout = () => {
    if (!this.isNew) return false;
    this.isNew = false;
    const moved = this.seen().filter(({view}) => {
      const place = JSON.stringify(view.box);
      if (!view.props.onLayout || this.places.get(view.tag) === place) return false;
      this.places.set(view.tag, place);
      return true;
    });
    for (const {view} of moved) this.dispatch(view, 'topLayout', {layout: view.box});
    return moved.length > 0;
  };
  /** Lets time pass, in milliseconds of the phone's own. Fails with the client's next error. */
  async pass(ms = 50) {
    await this.clock.pass(ms, this.tellLayout);
    const [error] = this.errors.splice(0);
    if (error) throw new Error(error);
  }
  /** Lets time pass until there is something to find. */
  async until<T>(find: () => T | undefined, what: string): Promise<T> {
    for (const end = this.clock.now + 10_000; this.clock.now < end; await this.pass()) {
      const found = find();
      if (found) return found;
    }
    const texts = this.seen().map(({view}) => nameOf(view));
    throw new Error(`No ${what}. On the screen: ${texts.filter(Boolean).join(' | ')}`);
  }

  /** All views that are shown, each with those around it. */
  seen(views = this.views, around: View[] = []): Seen[] {
    return views.flatMap(view => (view.box ? [{view, around}, ...this.seen(view.children, [...around, view])] : []));
  }
  find(test: (view: View) => boolean) {
    // What was drawn last lies on top.
    return this.seen().findLast(({view}) => test(view));
  }
  sees(text: string | RegExp) {
    return this.until(() => this.find(view => nameOf(view).match(text) !== null), `"${text}"`);
  }

  /** The view that gets a touch at this place, with those around it. */
  private touched(x: number, y: number, views = this.views, around: View[] = []): View[] | undefined {
    for (const view of views.toReversed()) {
      const {box, props} = view;
      if (!box || props.pointerEvents === 'none') continue;
      const path = [...around, view];
      const inside = this.touched(x, y, view.children, path);
      if (inside) return inside;
      const isHit = x >= box.pageX && x < box.pageX + box.width && y >= box.pageY && y < box.pageY + box.height;
      if (isHit && props.pointerEvents !== 'box-none') return path;
    }
    return undefined;
  }
  /** The middle of a control, once nothing lies over it, nor any part of it under the system's buttons. */
  private reach(name: string) {
    const find = () => {
      const found = this.find(view => nameOf(view) === name);
      const control = found && [...found.around, found.view].findLast(view => view.props.onClick);
      if (!control?.box) return undefined;
      const {pageX, pageY, width, height} = control.box;
      const place = {x: pageX + width / 2, y: pageY + height / 2};
      const isClear = pageY + height <= this.screen.height - (this.isAndroid ? this.covered.bottom : 0);
      const path = isClear ? this.touched(place.x, place.y) : undefined;
      return path?.some(({tag}) => tag === control.tag) ? place : undefined;
    };
    return this.until(find, `"${name}" to press`);
  }
  /** Puts a finger down, beside those that lie there. */
  private touch({x, y}: Place, others: Touch[] = []): Touch {
    const view = this.touched(x, y)?.at(-1);
    if (!view) throw new Error(`Nothing to touch at ${x}, ${y}`);
    const identifier = 1 + Math.max(0, ...others.map(other => other.identifier));
    const touch = {view, identifier, pageX: x, pageY: y, target: view.tag, timestamp: this.clock.now};
    this.dispatch(view, 'topTouchStart', {touches: [...others, touch], changedTouches: [touch]});
    return touch;
  }
  /** Lifts one finger, or several at once: iPhones then tell each view of all of them. */
  private lift(fingers: Touch[], others: Touch[] = []) {
    const changedTouches = fingers.map(finger => ({...finger, timestamp: this.clock.now}));
    for (const {view} of fingers) this.dispatch(view, 'topTouchEnd', {touches: others, changedTouches});
  }
  private async tap(place: Place) {
    const finger = this.touch(place);
    await this.pass(20);
    this.lift([finger]);
    await this.pass();
  }
  /** Takes as long as it does to see the control. */
  private async aim(name: string) {
    await this.reach(name);
    await this.pass(400);
    return this.reach(name);
  }
  async press(name: string) {
    await this.tap(await this.aim(name));
  }
  /** Taps a second time beside where a control was, whatever the first tap has brought there. */
  async pressTwice(name: string, beside = 15) {
    const {x, y} = await this.aim(name);
    await this.tap({x, y});
    await this.pass(100);
    await this.tap({x: x + beside, y});
  }
  /** Puts a finger on a control, and moves it away before lifting it. */
  async swipe(name: string) {
    const finger = this.touch(await this.aim(name));
    await this.pass(100);
    const moved = {...finger, pageY: finger.pageY - 80, timestamp: this.clock.now};
    this.dispatch(finger.view, 'topTouchMove', {touches: [moved], changedTouches: [moved]});
    this.lift([moved]);
    await this.pass();
  }
  async type(field: string, text: string) {
    const {view} = await this.until(
      () => this.find(view => isField(view) && nameOf(view) === field),
      `field "${field}"`,
    );
    this.dispatch(view, 'topFocus');
    this.dispatch(view, 'topChange', {text, eventCount: 1});
    await this.pass();
    this.dispatch(view, 'topEndEditing', {text});
    this.dispatch(view, 'topBlur');
    await this.pass();
  }
  async enter(digits: string) {
    for (const digit of digits) await this.press(digit);
  }
  /** The same with two thumbs: each touches its key before the other one is lifted, and now and then both are at once. */
  async enterQuickly(digits: string) {
    let down: Touch[] = [];
    for (const [place, digit] of [...digits].entries()) {
      const finger = this.touch(await this.reach(digit), down);
      await this.pass(20);
      const isAtOnce = place % 3 === 2;
      this.lift(isAtOnce ? [...down, finger] : down, isAtOnce ? [] : [finger]);
      await this.pass(20);
      down = isAtOnce ? [] : [finger];
    }
    this.lift(down);
    await this.pass();
  }
  /** The names of all that a screen reader gets to. */
  heard() {
    const isSilent = ({props}: View) =>
      props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants';
    const heard = this.seen().filter(({view, around}) => ![...around, view].some(isSilent));
    return heard.map(({view}) => nameOf(view)).filter(Boolean);
  }
  /** Fields that can't be scrolled clear of the keyboard. */
  async fieldsUnderKeyboard() {
    const fields = () => this.seen().filter(({view}) => isField(view) && view.props.editable !== false);
    if (fields().length === 0) return [];
    const top = this.screen.height - this.covered.bottom - KEYBOARD;
    this.emit('keyboardDidShow', {endCoordinates: {screenY: top, height: KEYBOARD}});
    await this.pass(300);
    const covered = fields().filter(({view, around}) => {
      const scroll = around.findLast(({viewName}) => viewName.includes('ScrollView'));
      const further = Math.max(0, (scroll?.children[0]?.box?.height ?? 0) - (scroll?.box?.height ?? 0));
      const {pageY = 0, height = 0} = view.box ?? {};
      return pageY + height - further > top;
    });
    this.emit('keyboardDidHide');
    return covered.map(({view}) => nameOf(view));
  }
  /** Opens a scene in place of all others. */
  async open(sceneKey: string, properties?: object) {
    vm.runInContext(`velune.open('${sceneKey}', ${JSON.stringify({...properties, type: 'reset'})})`, this.realm);
    await this.pass(1000);
  }
}
