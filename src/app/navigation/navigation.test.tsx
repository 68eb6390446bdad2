/*
 * Runs the real root container with the app's reducers and checks the navigation functions by the
 * routes they leave open. Each test opens the app on the loading screen and replaces that with the
 * loyalty home before moving on. The helpers read the state through the shared `navigationRef`, so
 * they see what the app itself sees. Recorded action types show what the tab bar dispatches.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { type Action, combineReducers, legacy_createStore as createStore } from 'redux';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { setTabBarVisible } from '@/core/app/actions';
import { emitter } from '@/core/emitter';
import type { Hub } from '@/core/hub';
import { ECOM_STACK, jumpToEcom } from '@/core/navigation/ecomStack';
import * as fidelity from '@/core/navigation/fidelityStack';
import { LOGIN_STACK, replaceToLogin } from '@/core/navigation/loginStack';
import { getCurrentRoute, goBack, navigate, pop, push, replace, setNavigationParams } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { pushToWebView } from '@/core/navigation/openPage';
import { pushToLoading, removeStackLoading } from '@/core/navigation/rootNavigation';
import { jumpToScanAndGo, SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { jumpToWallet } from '@/core/navigation/walletStack';
import { configureTheme } from '@/theme/configureTheme';

import { hubs } from '../store/hubs';
import { RootContainer } from './RootContainer';

const { SCREEN } = fidelity.FIDELITY_STACK;
/**
 * Given up front because `SafeAreaProvider` renders its children only once it knows the insets.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
/**
 * Runs the moves one after another, each in its own `act`, so a move finds the screens and effects
 * of the one before it settled.
 */
const go = (...moves: (() => void)[]) =>
  moves.reduce((done, move) => done.then(() => act(async () => move())), Promise.resolve());
const rootRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/** Route names in the loyalty tab's stack, without the prefix of screens that name a product. */
const opened = () => {
  // Expects the tab bar as the first root route and the loyalty tab as its first tab; with another
  // root route first, such as the login, the result isn't the loyalty stack.
  const tabs = navigationRef.getRootState()?.routes[0]?.state?.routes;
  // Removes everything up to the first " - "; a name without one stays whole.
  return tabs?.[0]?.state?.routes.map(({ name }) => name.replace(/^.*? - /, ''));
};

async function openApp() {
  configureTheme();
  const dispatched: string[] = [];
  // Merges the reducers of all hubs into one object; for a name used twice the later hub would
  // win.
  const slices = combineReducers(Object.assign({}, ...hubs.map(({ reducers }) => reducers)) as Hub['reducers']);
  // The store has no middleware, so actions are recorded and reduced but start no further work. A
  // test can therefore check that a fetch was requested without any answer arriving.
  const store = createStore((state: ReturnType<typeof slices> | undefined, action: Action) => {
    dispatched.push(action.type);
    return slices(state, action);
  });
  await act(async () => {
    render(
      <SafeAreaProvider initialMetrics={metrics}>
        <Provider store={store}>
          <RootContainer />
        </Provider>
      </SafeAreaProvider>,
    );
  });
  return { store, dispatched };
}

test('navigation functions open screens of a stack, return to open ones and close them', async () => {
  await openApp();
  expect(getCurrentRoute()?.name).toBe('loadingStack');
  await go(fidelity.replaceToHome);
  expect([rootRoutes(), opened()]).toEqual([['tabBarStack'], ['Início']]);

  // The second `pushToFaq` returns to the FAQ that is already open and thereby closes the contact
  // screen above it.
  await go(fidelity.pushToFaq, fidelity.pushToContact, fidelity.pushToFaq);
  expect(opened()).toEqual(['Início', 'FAQ']);
  // Plain `push` does add a route of the same name: three FAQs are open before `pop(2)` leaves
  // one.
  await go(
    () => push(SCREEN.FAQ),
    () => push(SCREEN.FAQ),
    () => pop(2),
  );
  expect(opened()).toEqual(['Início', 'FAQ']);
  // An unknown route changes nothing, so `replace` still acts on the FAQ.
  await go(
    () => navigate('no such route'),
    () => replace(SCREEN.ABOUT),
  );
  expect(opened()).toEqual(['Início', 'Sobre o programa de fidelidade']);

  // Params that the screen has set itself are kept when its route is opened again.
  await go(
    () => fidelity.pushToNur('https://a'),
    () => setNavigationParams({ seen: 1 }),
    () => fidelity.pushToNur('https://b'),
  );
  expect(getCurrentRoute()?.params).toMatchObject({
    uri: 'https://b',
    seen: 1,
    topBar: { title: { text: 'nur-webview:title' } },
  });

  // The partner programme closes immediately, since nobody is signed in.
  await go(() => {
    // Called with an event, as a press handler would be; the event must not end up in the route's
    // params.
    fidelity.pushToOrby({ nativeEvent: {} });
    // Checked inside the same move, before the screen's effects can close it.
    expect(getCurrentRoute()).toMatchObject({ name: SCREEN.ORBY, params: undefined });
  });
  expect(opened()).not.toContain(SCREEN.ORBY);
  await go(fidelity.replaceToTutorial);
  expect(opened()).toEqual(['Tutorial']);
});

test('navigates to a route of another mounted tab, and opens a tab with a given screen', async () => {
  await openApp();
  // Visits the shop's tab first, so that its navigator is mounted when `navigate` looks for a
  // route in it.
  await go(fidelity.replaceToHome, jumpToEcom, fidelity.jumpToFidelity);
  await go(() => navigate(ECOM_STACK.SCREEN.HOME));
  expect(getCurrentRoute()?.name).toBe(ECOM_STACK.SCREEN.HOME);
  expect(getCurrentRoute()?.params).toMatchObject({ layout: { hasTabBar: false } });

  await go(() => jumpToScanAndGo({ screen: SCAN_AND_GO_STACK.SCREEN.MENU_COFFEE }));
  // The navigator's code loads when it is first opened.
  await vi.waitFor(() => expect(getCurrentRoute()?.name).toBe(SCAN_AND_GO_STACK.SCREEN.MENU_COFFEE));
  await go(fidelity.popToRoot);
  expect([rootRoutes(), opened()]).toEqual([['tabBarStack'], ['Início']]);
});

test('opening the login removes all other screens, even below a web view', async () => {
  await openApp();
  await go(fidelity.replaceToHome, pushToLoading);
  expect(rootRoutes()).toEqual(['tabBarStack', 'loadingStack']);
  // The second call finds no loading screen and must leave the tab bar in place.
  await go(removeStackLoading, removeStackLoading);
  expect(rootRoutes()).toEqual(['tabBarStack']);

  // `goBack` has nothing to return to, because the login has replaced every route below it.
  await go(() => pushToWebView('javascript:alert(1)', 'loading'), replaceToLogin, goBack);
  expect(rootRoutes()).toEqual(['loginStack']);
  expect(getCurrentRoute()?.name).toBe(LOGIN_STACK.SCREEN.HOME);
});

test('the tab bar highlights the current tab and loads its data', async () => {
  // Collects the screen reports. Only one is expected, as the loading screen at the start isn't
  // reported itself.
  const changes: object[] = [];
  const end = emitter.on(AnalyticsService.SEND_OPEN_SCREEN, (change: object) => changes.push(change));
  const { store, dispatched } = await openApp();
  await go(fidelity.replaceToHome);
  expect(changes).toEqual([{ previousRouteName: 'loadingStack', currentRouteName: SCREEN.HOME }]);
  end();

  // `hidden` also finds the buttons while the bar is hidden from screen readers.
  const tab = (name: string) => screen.getByRole('link', { name, hidden: true });
  const isCurrent = (name: string) => tab(name).getAttribute('aria-current') === 'page';
  const store_ = 'acessar páginas de compras online';
  // The second click lands on the selected tab, and has to dispatch the attempt again.
  await go(
    () => void fireEvent.click(tab(store_)),
    () => void fireEvent.click(tab(store_)),
  );
  expect(isCurrent(store_)).toBe(true);
  expect(dispatched.filter((type) => type === 'DELIVERY_OPTIONS.TRY_TO_NAVIGATE_TO_ECOM')).toHaveLength(2);
  await go(() => void fireEvent.click(tab('acessar meus pedidos')));
  expect(dispatched).toEqual(expect.arrayContaining(['ECOM_CORE.SET_CURRENT_ECOM', 'MY_ORDERS.FETCH_MY_ORDERS']));
  // The settings in this test don't enable order tracking.
  expect(dispatched).not.toContain('MY_ORDERS.FETCH_LAST_ORDER');

  await go(jumpToWallet);
  // The wallet has no button, so none may remain marked as the current page.
  expect(screen.queryAllByRole('link', { current: 'page', hidden: true })).toEqual([]);
  await go(() => void store.dispatch(setTabBarVisible(false)));
  // The bar is still mounted but `aria-hidden`, which takes it out of queries by role.
  expect(screen.queryByRole('navigation')).toBeNull();
});
