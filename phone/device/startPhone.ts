import { globSync, readFileSync } from 'node:fs';
import { createContext, Script } from 'node:vm';

import reactNative from 'react-native/package.json' with { type: 'json' };

import { createScreen, nameOf, type PhoneView } from './createScreen';
import { expoModules } from './expoModules';
import { liveSockets } from './liveSockets';
import { type Answers, nativeModules, type Platform } from './nativeModules';

type Callable = Record<string, (...args: unknown[]) => void>;
interface Motion {
  readonly frames?: readonly number[];
  readonly toValue?: number;
}

/** Address of the local back-end in the app's settings. */
const BACK_END = 'http://127.0.0.1:8080';
const FRAME_MS = 16;
const LIMIT_MS = 15_000;
const [major, minor, patch] = reactNative.version.split('.').map(Number);
const ignore = () => {};
const toSocket = (address: string) => address.replace('http', 'ws');

/** Deletes JavaScript features that Node has and the phones' engine lacks. */
const deleteMissingFeatures = new Script(
  readFileSync('phone/device/engine-lacks.txt', 'utf8')
    .split('\n')
    .filter((line) => line && !line.startsWith('#'))
    .map((path) => `typeof ${path.split('.', 1)[0]} === 'undefined' || delete ${path};`)
    .join('\n'),
);

const bundles: Partial<Record<Platform, Script>> = {};
function readBundle(platform: Platform) {
  const [file] = globSync(`dist/phone/_expo/static/js/${platform}/*.js`);
  if (!file) throw new Error(`no bundle for ${platform}: npm run phone makes it`);
  return new Script(readFileSync(file, 'utf8'), { filename: file });
}

/**
 * Runs the app's bundle as a phone does. All JavaScript is real, including React Native's; only the native side is
 * replaced. `answers` implements methods of native modules that the journey needs: `{ ExpoCamera: {
 * getCameraPermissionsAsync: … } }`.
 */
export function startPhone(platform: Platform, backEnd: string, answers: Answers = {}) {
  const faults: string[] = [];
  const onFault = (...parts: unknown[]) => void faults.push(parts.map(String).join(' '));
  const timers = new Set<NodeJS.Timeout>();
  const keep = (timer: NodeJS.Timeout) => timers.add(timer) && timer;
  const later = (run: () => void, ms?: number) => keep(setTimeout(run, ms));

  const callable: Record<string, () => Callable> = {};
  const tell = (event: string, details?: object | boolean) => callable.RCTDeviceEventEmitter!().emit!(event, details);
  const sockets = liveSockets(toSocket(BACK_END), toSocket(backEnd), tell);

  const screen = createScreen(platform, onFault);
  const metrics = { ...screen.size, scale: 2, fontScale: 1, densityDpi: 320 };
  const Dimensions = { window: metrics, screen: metrics, windowPhysicalPixels: metrics, screenPhysicalPixels: metrics };
  const reactNativeVersion = { major, minor, patch };
  const modules = nativeModules(platform, onFault, {
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: 'active' }),
    },
    DeviceInfo: { getConstants: () => ({ Dimensions }) },
    NativeAnimatedModule: {
      queueAndExecuteBatchedOperations: null,
      startAnimatingNode: (_: number, _node: number, { frames = [], toValue }: Motion, onEnd: (how: object) => void) =>
        later(() => onEnd({ finished: true, value: toValue }), frames.length * FRAME_MS),
    },
    NativeDOMCxx: screen.NativeDOMCxx,
    NativePerformanceCxx: { now: () => performance.now() },
    PlatformConstants: { getConstants: () => ({ Version: 36, osVersion: '26.0', reactNativeVersion }) },
    WebSocketModule: sockets.module,
    SourceCode: { getConstants: () => ({ scriptURL: 'http://127.0.0.1:8081/index.bundle' }) },
    ...answers,
  });

  const phone = createContext({
    // Globals defined by Hermes and by React Native's native part.
    HermesInternal: { hasPromise: () => true },
    TextDecoder,
    TextEncoder,
    atob,
    btoa,
    console: { error: onFault, warn: ignore, info: ignore, log: ignore, debug: ignore },
    setTimeout: later,
    clearTimeout,
    setInterval: (run: () => void, ms?: number) => keep(setInterval(run, ms)),
    clearInterval,
    requestAnimationFrame: (run: (time: number) => void) => later(() => run(performance.now()), FRAME_MS),
    cancelAnimationFrame: clearTimeout,
    nativeFabricUIManager: screen.nativeFabricUIManager,
    nativeModuleProxy: modules,
    nativePerformanceNow: () => performance.now(),
    __nativeComponentRegistry__hasComponent: () => false,
    expo: expoModules(platform, onFault, (url) => url.replace(BACK_END, backEnd), answers),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => Callable) => void (callable[name] = get),
    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$handleException: (error: Error) => onFault(error.stack),
  }) as { global?: object };
  phone.global = phone;
  deleteMissingFeatures.runInContext(phone);
  (bundles[platform] ??= readBundle(platform)).runInContext(phone);
  callable.AppRegistry!().runApplication!('main', { rootTag: 1, initialProps: {} });

  /** Waits for a visible view whose full name or test ID is `what`, or whose name matches it. */
  const see = (what: string | RegExp, fits: (view: PhoneView) => unknown = () => true) =>
    vi.waitFor(
      () => {
        const isMeant = (view: PhoneView) =>
          typeof what === 'string' ? [nameOf(view), view.props.testID].includes(what) : what.test(nameOf(view));
        const views = screen.visibleViews();
        const found = views.find((view) => isMeant(view) && fits(view));
        if (found) return found;
        const names = [...new Set(views.map(nameOf))].filter(Boolean).join(' | ');
        throw new Error(`${String(what)} is not among: ${names}${faults.length > 0 ? `\n${faults.join('\n')}` : ''}`);
      },
      { timeout: LIMIT_MS, interval: 20 },
    );

  return {
    /** Errors, React's warnings, and values that a phone would reject. */
    faults,
    /** Commands that the app has sent to single views. */
    commands: screen.commands,
    see,
    /** Presses a view once it can be pressed: customers wait while a button shows its spinner. */
    async press(what: string | RegExp) {
      const isReady = ({ onClick, accessibilityState }: PhoneView['props']) => {
        const { disabled, busy } = (accessibilityState ?? {}) as { disabled?: boolean; busy?: boolean };
        return onClick && !disabled && !busy;
      };
      const view = await see(what, ({ props }) => isReady(props));
      const touch = { identifier: 0, target: view.tag, pageX: 1, pageY: 1, timestamp: performance.now() };
      screen.send(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
      screen.send(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    },
    async type(what: string | RegExp, text: string) {
      const view = await see(what, ({ name }) => name.includes('TextInput'));
      screen.send(view, 'topFocus');
      screen.send(view, 'topChange', { text, eventCount: Number(view.props.mostRecentEventCount) + 1 });
    },
    /** Opens a deep link. The path starts with "/". */
    openLink: (path: string) => tell('url', { url: `${BACK_END}${path}` }),
    /** Sends an event of a view, such as `topCameraReady` or `topOpenWindow`. */
    send: screen.send,
    /** Sends an event of the phone, such as `hardwareBackPress` or `appStateDidChange`. */
    tell,
    stop() {
      sockets.stop();
      timers.forEach((timer) => clearTimeout(timer));
    },
  };
}
