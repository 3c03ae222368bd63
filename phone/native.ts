/*
 * Puts together the globals that the client's bundle finds, all bound to one phone. React builds
 * its views through the manager, and `completeRoot` hands the finished set to `phone.show`, which
 * lays it out; later measurements look up the boxes from there. Timers, frames, React's tasks and
 * animations all go through the phone's clock, so they run only while it passes. `silent` answers
 * for what isn't spelled out here.
 */
import {expo} from './expo';
import type {Box} from './layout';
import type {Phone} from './phone';

export type Properties = Record<string, unknown>;

/** A view as React Native has described it to the phone. Each change makes a new one of the same tag. */
export interface View {
  /**
   * Stays the same in every copy, so an older copy can still be matched with the view that is
   * shown.
   */
  tag: number;
  viewName: string;
  props: Properties;
  children: View[];
  /** React's own, which events name. */
  handle: unknown;
  /** Where the last layout has put it; nothing while it isn't shown. */
  box?: Box;
}

const nothing = () => {};
/** Does nothing when it is asked for more than what is known of it. */
const silent = (known: object = {}) =>
  new Proxy(known, {
    // Only null and undefined give way, so a known `false` or 0 stands. Any other unknown name
    // yields a function, which means that a check whether a method exists succeeds for any name.
    get: (module, name) => Reflect.get(module, name) ?? (name === 'getConstants' ? () => ({}) : nothing),
  });

const views = (phone: Phone) => {
  // A property changed to null is removed, not kept as null: `{flex: 1, color: 'red'}` with
  // `{color: null}` leaves `{flex: 1}`. `false` and 0 stay. The result is a new object, so earlier
  // copies keep theirs.
  const merge = (former: Properties, changes: Properties = {}) =>
    Object.fromEntries(Object.entries({...former, ...changes}).filter(([, value]) => value != null));
  type Answer = (...numbers: number[]) => void;
  // Looks the view up by tag among those shown, because the caller may hold a copy from before the
  // last layout. One that isn't shown measures as zeros.
  const box = ({tag}: View) =>
    phone.find(view => view.tag === tag)?.view.box ?? {x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0};
  // These serve both the view manager and `NativeDOMCxx`. Those that take `answer` call it before
  // they return.
  const measures = {
    measure(view: View, answer: Answer) {
      const {x, y, width, height, pageX, pageY} = box(view);
      answer(x, y, width, height, pageX, pageY);
    },
    measureInWindow(view: View, answer: Answer) {
      const {pageX, pageY, width, height} = box(view);
      answer(pageX, pageY, width, height);
    },
    getBoundingClientRect(view: View) {
      const {pageX, pageY, width, height} = box(view);
      return [pageX, pageY, width, height];
    },
  };
  const manager = {
    ...measures,
    createNode: (tag: number, viewName: string, _root: number, props: Properties, handle: unknown): View => ({
      tag,
      viewName,
      props: merge({}, props),
      children: [],
      handle,
    }),
    // The copy shares its array of children with the original, so a child appended to one appears
    // in both. The variants with new children make an array of their own.
    cloneNode: (view: View): View => ({...view}),
    cloneNodeWithNewChildren: (view: View, children: View[] = []): View => ({...view, children: [...children]}),
    cloneNodeWithNewProps: (view: View, props: Properties): View => ({...view, props: merge(view.props, props)}),
    // A view that has lost its children comes with its properties alone.
    cloneNodeWithNewChildrenAndProps: (view: View, ...given: (View[] | Properties)[]): View => ({
      ...view,
      children: [...(given.find(Array.isArray) ?? [])],
      props: merge(view.props, given.at(-1) as Properties),
    }),
    appendChild: (view: View, child: View) => {
      view.children.push(child);
      return view;
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    // The set holds all views of the root, not just the changed ones, and takes the place of what
    // was shown before.
    completeRoot: (_root: number, set: View[]) => phone.show(set),
    registerEventHandler: phone.listen,
    unstable_DefaultEventPriority: 3,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 4,
    // The same number as `unstable_DefaultEventPriority`, so touches count as ordinary events too.
    unstable_getCurrentEventPriority: () => 3,
  };
  return {manager: silent(manager), measures: silent(measures)};
};

/** Tasks run one after the other, whatever their priority. */
const scheduler = ({clock}: Phone) => {
  interface Task {
    /**
     * Returns a function if there is more to do, which then becomes the task's next work.
     */
    work?: (late: boolean) => Task['work'];
  }
  // The rest of a task gets a new timer, so timers already due at that moment come first. A task
  // without work ends here quietly.
  const run = (task: Task) => {
    const rest = task.work?.(false);
    task.work = typeof rest === 'function' ? rest : undefined;
    if (task.work) clock.set(() => run(task));
  };
  return silent({
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_scheduleCallback: (_priority: number, work: Task['work']) => {
      const task = {work};
      // Even urgent work waits for the clock. It is due at the present moment, behind what was set
      // for that moment earlier.
      clock.set(() => run(task));
      return task;
    },
    unstable_cancelCallback: (task: Task) => {
      // The timer stays set, but `run` will find nothing to do.
      task.work = undefined;
    },
    // The phone's time doesn't move while work is running, so there is no slice of time that could
    // be used up.
    unstable_shouldYield: () => false,
    unstable_now: () => clock.now,
    unstable_getCurrentPriorityLevel: () => 3,
  });
};

/** An animation arrives when its time is over, without a picture between. */
const animations = ({clock}: Phone) => {
  const running = new Map<number, () => void>();
  type Done = (result: {finished: boolean; value?: number}) => void;
  return silent({
    startAnimatingNode(
      id: number,
      _node: number,
      config: {frames?: number[]; iterations?: number; toValue: number},
      done: Done,
    ) {
      // An animation that repeats without end has no moment of arrival: it sets no timer, and
      // `done` isn't called.
      if (config.iterations === -1) return;
      const end = () => done({finished: true, value: config.toValue});
      // Each frame lasts 16 ms, so 30 frames end after 480 ms. Without a list of frames it is 20 *
      // 16 = 320 ms.
      const timer = clock.set(end, 16 * (config.frames?.length ?? 20));
      // Stopping clears the timer first, or `done` would be called again later with `finished:
      // true`.
      running.set(id, () => {
        clock.clear(timer);
        done({finished: false});
      });
    },
    stopAnimation(id: number) {
      running.get(id)?.();
      running.delete(id);
    },
  });
};

/** Modules that have to be there, though the client needs no answer of theirs. Errors name those that are missing. */
const SILENT = [
  'ImageLoader',
  'KeyboardObserver',
  'LinkingManager',
  'RNCWebViewModule',
  'RNMapsAirModule',
  'RNSVGRenderableModule',
  'RNSVGSvgViewModule',
  'SoundManager',
  'SourceCode',
  'StatusBarManager',
];

/** What React Native's own modules and those of its libraries answer, as far as the client needs to hear it. */
const reactNativeModules = (phone: Phone, measures: object): Record<string, object> => {
  // These are read once, while the modules are made, so the phone must have set them before it
  // calls `nativeGlobals`. `stored` is the phone's own map, and changes to it are seen on both
  // sides.
  const {isAndroid, screen, covered, stored} = phone;
  // With a scale of 1 a point is a pixel, so the same object can serve for both kinds of
  // dimensions below.
  const display = {...screen, scale: 1, fontScale: 1, densityDpi: 160};
  const animated = animations(phone);
  type Stored = (error: null, found?: unknown) => void;
  return {
    ...Object.fromEntries(SILENT.map(name => [name, silent()])),
    // Each switch is as React Native ships it.
    NativeReactNativeFeatureFlagsCxx: {},
    NativeMicrotasksCxx: {queueMicrotask},
    NativeDOMCxx: measures,
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    PlatformConstants: silent({
      getConstants: () => ({
        reactNativeVersion: {major: 0, minor: 0, patch: 0},
        Version: 36,
        osVersion: '26.1',
        interfaceIdiom: 'phone',
      }),
    }),
    DeviceInfo: silent({
      getConstants: () => ({
        Dimensions: {window: display, screen: display, windowPhysicalPixels: display, screenPhysicalPixels: display},
        isEdgeToEdge: isAndroid,
      }),
    }),
    Appearance: silent({
      setColorScheme: (scheme: string) => {
        phone.scheme = scheme;
      },
    }),
    AppState: silent({getConstants: () => ({initialAppState: 'active'})}),
    RNCSafeAreaContext: silent({
      getConstants: () => ({
        initialWindowMetrics: {insets: {left: 0, right: 0, ...covered}, frame: {x: 0, y: 0, ...screen}},
      }),
    }),
    RNViewShot: silent({captureRef: async () => 'iVBORw0KGgo='}),
    RNCAsyncStorage: silent({
      // Rows come back in the order of the keys, with null for a key that isn't stored.
      multiGet: (keys: string[], done: Stored) =>
        done(
          null,
          keys.map(key => [key, stored.get(key) ?? null]),
        ),
      multiSet: (rows: [string, string][], done: Stored) => {
        for (const [key, value] of rows) stored.set(key, value);
        done(null);
      },
      multiRemove: (keys: string[], done: Stored) => {
        for (const key of keys) stored.delete(key);
        done(null);
      },
    }),
  };
};

/** What the client's bundle finds around it on a phone, beside the language itself. */
export function nativeGlobals(phone: Phone) {
  const {clock} = phone;
  const {manager, measures} = views(phone);
  return {
    RN$Bridgeless: true,
    RN$useAlwaysAvailableJSErrorHandling: true,
    // The error is kept in the phone's list, from which `pass` or the constructor throws it.
    // Returning true reports it as handled.
    RN$handleException: (error: unknown) => {
      phone.fail(error);
      return true;
    },
    RN$registerExceptionListener: nothing,
    RN$registerCallableModule: phone.register,
    __nativeComponentRegistry__hasComponent: () => true,
    HermesInternal: {hasPromise: () => true, hasES6Proxy: () => true, getRuntimeProperties: () => ({})},
    nativeLoggingHook: nothing,
    // The same time that timers go by, so durations the client measures agree with its delays.
    nativePerformanceNow: () => clock.now,
    nativeRuntimeScheduler: scheduler(phone),
    nativeFabricUIManager: manager,
    nativeModuleProxy: reactNativeModules(phone, measures),
    expo: expo(phone),
    setTimeout: clock.set,
    clearTimeout: clock.clear,
    // The delay is given twice: for the first run, and for the clock to set the timer again after
    // each one.
    setInterval: (action: () => void, ms: number) => clock.set(action, ms, ms),
    clearInterval: clock.clear,
    // The time is read when the frame comes, not when it is asked for: asked at 100, `action` gets
    // 116.
    requestAnimationFrame: (action: (now: number) => void) => clock.set(() => action(clock.now), 16),
    cancelAnimationFrame: clock.clear,
    TextEncoder,
    atob,
    btoa,
  };
}
