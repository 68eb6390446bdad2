/*
 * Mounts screens in a real navigator with a Redux store and the screenshot saga, then checks what
 * users, the store and the spies see. Tests render through `open`, act through `go`, and let time
 * pass through `wait`. Timers are faked before each test, so delays and animations advance only
 * when `wait` moves the clock. `open` hands the shared `navigationRef` to its container, so
 * navigation helpers belong after it.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ComponentType, useEffect } from 'react';
import { Platform, Text, TextInput } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { NavigationAnalytics } from '@/analytics/events/NavigationAnalytics';
import { AppReducer } from '@/core/app/AppReducer';
import { flagSecureSaga } from '@/core/flagSecure/flagSecureSaga';
import { goBack, push, replace, setNavigationParams } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { SentryService } from '@/core/reporting/SentryService';
import { PreventScreenshotModule } from '@/platform/screenCapture/PreventScreenshotModule';
import { configureTheme } from '@/theme/configureTheme';

import { BaseKeyboardScreen } from './BaseKeyboardScreen';
import { type ScreenProps, withBaseScreen } from './withBaseScreen';

// Called while the module loads, before any test renders a themed component.
configureTheme();

/**
 * With initial metrics, SafeAreaProvider renders its children at once instead of waiting for a
 * measurement.
 */
const insets = { top: 44, right: 0, bottom: 34, left: 0 };
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets };

/** Renders the first of the screens, in a stack or in tabs that contain all of them. */
async function open(screens: Record<string, ComponentType<never>>, isTabs = false) {
  // Each call gets its own store and middleware, so a second `open` in the same test starts from
  // fresh app state.
  const sagas = createSagaMiddleware();
  const store = createStore(combineReducers({ app: AppReducer }), undefined, applyMiddleware(sagas));
  // Has to follow createStore: redux-saga refuses to run a saga before its middleware is attached
  // to a store.
  const running = sagas.run(flagSecureSaga);
  // Without this, the saga would keep listening after its test has ended.
  onTestFinished(() => running.cancel());
  // No initial route is named, so either navigator starts on the first key of `screens`.
  const { Navigator, Screen } = isTabs ? createBottomTabNavigator() : createNativeStackNavigator();
  // The async act also flushes effects and resolved promises, so the returned store already
  // reflects the mounted screen.
  await act(async () => {
    render(
      <SafeAreaProvider initialMetrics={metrics}>
        <Provider store={store}>
          <NavigationContainer ref={navigationRef}>
            <Navigator screenOptions={{ headerShown: false }}>
              {Object.entries(screens).map(([name, component]) => (
                <Screen key={name} name={name} component={component as ComponentType} />
              ))}
            </Navigator>
          </NavigationContainer>
        </Provider>
      </SafeAreaProvider>,
    );
  });
  return store;
}
/**
 * Flushes the updates that a move causes, without advancing the fake clock.
 */
const go = (move: () => void) => act(async () => move());
/**
 * Timers fire inside act, so React has applied their state updates before the next assertion.
 */
const wait = (ms: number) =>
  act(async () => {
    await vi.advanceTimersByTimeAsync(ms);
  });

beforeEach(() => {
  // Anything not listed, such as `setImmediate` and `queueMicrotask`, stays real and proceeds
  // without `wait`. `Date` is faked too, so that measured durations agree with the timers.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'requestAnimationFrame', 'cancelAnimationFrame', 'Date'] });
});
// Keeps a fake clock and its pending timers out of the next test.
afterEach(() => void vi.useRealTimers());

test("a screen configures its frame, and the route's params override it", async () => {
  const Offers = withBaseScreen(() => <Text>Café</Text>, {
    topBar: { title: { text: 'Ofertas' }, rightButtons: [{ icon: 'search', accessibilityLabel: 'Buscar', onPress }] },
    layout: { hasTabBar: true },
  });
  const store = await open({ offers: Offers, plain: withBaseScreen(() => <Text>Chá</Text>) });
  // Reads the state anew on each call; a stored snapshot would not show later dispatches.
  const isTabBarVisible = () => store.getState().app.isTabBarVisible;
  screen.getByRole('heading', { name: 'Ofertas' });
  fireEvent.click(screen.getByRole('button', { name: 'Buscar' }));
  expect(onPress).toHaveBeenCalledOnce();
  expect(isTabBarVisible()).toBe(true);

  await go(() => push('plain'));
  expect(isTabBarVisible()).toBe(false);
  // The screen below can stay mounted, so several back buttons may match; the last one belongs to
  // the screen on top.
  await go(() => fireEvent.click(screen.getAllByRole('button', { name: 'Voltar' }).at(-1)!));
  expect(isTabBarVisible()).toBe(true);

  // The params are merged into the frame's `topBar` key by key: the title stays configured, and
  // only `visible` is added.
  await go(() => setNavigationParams({ topBar: { visible: false } }));
  expect(screen.queryByRole('heading')).toBeNull();
  screen.getByText('Café');
});
/**
 * Initialised by the time a test body runs, although it is declared below the test that uses it.
 */
const onPress = vi.fn();

test('an opened screen is reported with the routes that led to it', async () => {
  const openScreen = vi.spyOn(NavigationAnalytics, 'openScreen').mockImplementation(() => {});
  // Holds the props of whichever `Reporting` screen rendered last, so it follows the navigation.
  let shown: ScreenProps | undefined;
  const Reporting = withBaseScreen((props) => {
    shown = props;
    return null;
  });
  await open({ home: Reporting, cart: Reporting });
  shown?.sendToAnalytics();
  // With `home` alone in the stack there is no second-to-last section, so the previous name is
  // empty.
  expect(openScreen).toHaveBeenLastCalledWith({ screenName: 'home', previousScreenName: '', sections: ['home'] });

  await go(() => push('cart'));
  // Needs `go` because `analyticParams` are also written to the route, which renders the screen
  // again.
  await go(() => shown?.sendToAnalytics({ storeId: 7, analyticParams: { id: 1 } }));
  const sections = ['home', 'cart'];
  const view = { screenName: 'cart', previousScreenName: 'home', sections, storeId: 7, analyticParams: { id: 1 } };
  expect(openScreen).toHaveBeenLastCalledWith(view);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ analyticParams: { id: 1 } });

  shown?.sendToAnalyticsWithModal('coupon');
  // The modal's name is appended to the sections, giving home, cart, coupon; the second to last,
  // `cart`, becomes the previous screen.
  const modal = { screenName: 'coupon', previousScreenName: 'cart', sections: [...sections, 'coupon'] };
  expect(openScreen).toHaveBeenLastCalledWith(modal);

  // Neighbouring tabs don't count as sections that lead to a screen.
  await open({ menu: Reporting, wallet: Reporting, orders: Reporting }, true);
  // Tabs render lazily, so `shown` now belongs to `menu`, the initial tab.
  shown?.sendToAnalytics();
  expect(openScreen).toHaveBeenLastCalledWith({ screenName: 'menu', previousScreenName: '', sections: ['menu'] });

  // Changes to the frame don't report the screen again.
  await open({ offers: withBaseScreen(() => null, { reportsOpening: { pageType: 'auth' } }) });
  // New params create a new route object, but the reporting callback depends on the route's name,
  // not on that object, so its effect doesn't run again.
  await go(() => setNavigationParams({ topBar: { visible: false } }));
  // The spy has also collected the calls of the screens opened earlier in this test.
  const reports = openScreen.mock.calls.filter(([{ screenName }]) => screenName === 'offers');
  expect(reports).toEqual([[{ screenName: 'offers', previousScreenName: '', sections: ['offers'], pageType: 'auth' }]]);
  openScreen.mockRestore();
});

test('screenshots stay blocked between one protected screen and another', async () => {
  const system = Platform.OS;
  // `useFlagSecure` does nothing on other platforms.
  Platform.OS = 'android' as typeof system;
  // Stands for the state of the device: the latest `forbid` or `allow` wins, so the test checks
  // the outcome and not the number of calls.
  let isRecordable = true;
  vi.spyOn(PreventScreenshotModule, 'forbid').mockImplementation(async () => void (isRecordable = false));
  vi.spyOn(PreventScreenshotModule, 'allow').mockImplementation(async () => void (isRecordable = true));
  // Registered before the first assertion, so the platform and the module are restored even if the
  // test fails.
  onTestFinished(() => {
    Platform.OS = system;
    vi.restoreAllMocks();
  });

  const Card = withBaseScreen(() => null, { hasFlagSecure: true });
  const Asking = withBaseScreen(({ setFlagSecure }) => {
    // Asks for protection only after mounting, unlike `Card`, which has it from its first render.
    // Replacing `card` with this screen can therefore leave a moment when no screen is counted as
    // protected.
    useEffect(() => setFlagSecure(true), [setFlagSecure]);
    return null;
  });
  await open({ home: withBaseScreen(() => null), card: Card, data: Asking });
  expect(isRecordable).toBe(true);

  // The stack above `home` becomes card, card and data, card, data, card. The two replacements
  // swap one protected screen for another.
  const moves = [() => push('card'), () => push('data'), goBack, () => replace('data'), () => replace('card')];
  for (const move of moves) {
    await go(move);
    expect(isRecordable).toBe(false);
    // The second check catches a permission that arrives late, after the first check has passed.
    await wait(520);
    expect(isRecordable).toBe(false);
  }
  await go(goBack);
  // Permission isn't immediate: it comes within the next 520 ms, which leaves time for another
  // protected screen to take over.
  expect(isRecordable).toBe(false);
  await wait(520);
  expect(isRecordable).toBe(true);
});

test('the header leaves with the content, and comes to rest whole or gone', async () => {
  await open({ offers: withBaseScreen(() => null, { topBar: { title: { text: 'Ofertas' }, hideOnScroll: true } }) });
  // Once the import settles, a component waiting for this module can render before the queries
  // below.
  await act(async () => {
    await import('./ZOVCollapsibleNavbar');
  });
  const list = screen.getByTestId('scrollBaseScreen');
  // Returns how far the bar has moved, in whole pixels: `translateY(-40px)` gives 40. Without a
  // transform it returns NaN, which fails the assertions instead of passing for 0.
  const away = () => {
    const bar = screen.getByRole('heading').closest<HTMLElement>('[style*="translateY"]');
    return Math.round(Math.abs(Number(/translateY\((.+?)px\)/.exec(bar?.style.transform ?? '')?.[1])));
  };
  // Fires one event per position, 5 ms apart, so the steps arrive as separate movements.
  const scroll = async (...steps: number[]) => {
    for (const top of steps) {
      list.scrollTop = top;
      fireEvent.scroll(list);
      await wait(5);
    }
  };

  await scroll(20, 40);
  expect(away()).toBe(40);
  // Close to the top, the bar always returns.
  await wait(700);
  expect(away()).toBe(0);
  await scroll(80, 300);
  // The scroll went much further than 55 pixels, but the bar stops once it is completely away.
  expect(away()).toBe(55);
  await scroll(290);
  // Scrolling back by 10 brings 10 pixels of the bar into view: 55 - 10 = 45.
  expect(away()).toBe(45);
  fireEvent.touchStart(list);
  // Without a move, React Native Web would wait for the mouse events of a tap, even in later tests.
  fireEvent.touchMove(list);
  await wait(700);
  // The bar doesn't settle while a finger is down, however long it rests.
  expect(away()).toBe(45);
  fireEvent.touchEnd(list);
  await wait(700);
  // After the release, a bar that was mostly away (45 of 55) leaves completely.
  expect(away()).toBe(55);
  // 40 pixels back from 290 leave only 15 of the bar away, so it returns whole.
  await scroll(250);
  await wait(700);
  expect(away()).toBe(0);
});

test('the button of a keyboard screen is shown while the keyboard is open, and only then reachable by tab', async () => {
  const sendToAnalytics = vi.fn();
  await open({
    code: () => (
      <BaseKeyboardScreen sendToAnalytics={sendToAnalytics} renderButton={() => <button>Adicionar</button>}>
        <TextInput />
      </BaseKeyboardScreen>
    ),
  });
  expect(sendToAnalytics).toHaveBeenCalledOnce();
  // Role queries skip elements hidden from accessibility, so null means absent or hidden, and so
  // out of reach.
  const button = () => screen.queryByRole('button', { name: 'Adicionar' });
  expect(button()).toBeNull();
  await go(() => screen.getByRole('textbox').focus());
  // Moving focus from the field to the button blurs the field; the button must survive this or it
  // could not be used by keyboard.
  await go(() => button()?.focus());
  await wait(5);
  expect(button()).not.toBeNull();
  // Now neither the field nor the button has focus, so the button goes after a short wait.
  await go(() => button()?.blur());
  await wait(5);
  expect(button()).toBeNull();
});

test('a render error replaces only the content, which can be retried', async () => {
  // React logs render errors even when a boundary catches them.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const report = vi.spyOn(SentryService, 'captureException');
  // While this is null, reading `name` throws during render; the later assignment is what lets the
  // retry succeed.
  let offer: { name: string } | null = null;
  await open({
    Ofertas: withBaseScreen(() => <Text>{offer!.name}</Text>, { topBar: { title: { text: 'Ofertas do dia' } } }),
  });
  // The title comes from the frame, outside the content that failed.
  expect(screen.getByText('Ofertas do dia')).toBeTruthy();
  expect(screen.getByRole('alert').textContent).toContain('Ocorreu um erro inesperado.');
  expect(report).toHaveBeenCalledOnce();
  offer = { name: 'Café' };
  await go(() => void fireEvent.click(screen.getByText('Tente novamente')));
  expect(screen.getByText('Café')).toBeTruthy();
});
