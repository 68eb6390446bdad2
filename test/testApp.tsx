import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import type { ReactElement } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Action, Dispatch } from 'redux';
import { takeEvery } from 'typed-redux-saga';

import { RootContainer } from '@/app/navigation/RootContainer';
import { withBaseNavigator } from '@/app/navigation/withBaseNavigator';
import { core, shell } from '@/app/store/core';
import { createAppStore } from '@/app/store/createAppStore';
import { hubs } from '@/app/store/hubs';
import { type GlobalAlert, ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { startAppSuccess } from '@/core/app/actions';
import { type Toast, ToastrService } from '@/core/app/ToastrService';
import { fetchAppSettings } from '@/core/appSettings/actions';
import { emitter } from '@/core/emitter';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { registerToken } from '@/core/http/token';
import { type Hub, runAll } from '@/core/hub';
import { LOGIN_STACK } from '@/core/navigation/loginStack';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { StorageService } from '@/core/storage/StorageService';
import { configureTheme } from '@/theme/configureTheme';
// Loaded before the tests: on a phone this code is there from the start.
import '@/features/account/sagas';

import type { useSandbox } from './sandbox';

const Nothing = () => null;
const blank = { getComponent: () => Nothing };
const { HOME, ...others } = LOGIN_STACK.SCREEN;
const blanks = Object.fromEntries(Object.values(others).map((name) => [name, blank]));
const LoginArea = withBaseNavigator({ HOME }, 'HOME', { HOME: blank }, blanks);
const { LOGIN, LOADING, TABBAR } = ROOT_STACKS;
const EmptyRoot = withBaseNavigator({ LOGIN, LOADING, TABBAR }, 'LOGIN', {
  LOGIN: { getComponent: () => LoginArea },
  LOADING: blank,
  TABBAR: blank,
});
const react = globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean };
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

/**
 * Called at the top of a test file. With `areas`, each test gets a store of these areas and the shell, and blank login
 * routes. Without, a test starts the whole app by `start`. `edges` are the insets for the phone's own bars.
 */
export function testApp(sandbox: ReturnType<typeof useSandbox>, areas?: readonly Hub[], edges?: EdgeInsets) {
  const toasts: string[] = [];
  const actions: Action[] = [];
  const alerts: GlobalAlert[] = [];
  const recorder: Hub = {
    reducers: {},
    runSagas: runAll(() => [
      function* () {
        yield* takeEvery('*', (action: Action) => void actions.push(action));
      },
    ]),
  };
  let created: ReturnType<typeof createAppStore> | undefined;
  let ends: (() => void)[] = [];

  async function begin(joined: readonly Hub[], first: Action, screens: ReactElement) {
    created = createAppStore([...joined, recorder]);
    await created.persistor.restored;
    created.appStore.dispatch(first);
    ends = [
      created.stop,
      emitter.on(ToastrService.EVENTS.TOASTR_CREATED, ({ message }: Toast) => void toasts.push(message)),
      emitter.on(ZOVGlobalAlert.GLOBAL_ALERT_EVENT, (alert: GlobalAlert) => void alerts.push(alert)),
    ];
    await act(async () => {
      const { unmount } = render(<Provider store={created!.appStore}>{screens}</Provider>);
      // Unmounts first: responses that are still on their way must not update the screens.
      ends.unshift(unmount);
    });
    // From now on responses may update the screens at any time.
    react.IS_REACT_ACT_ENVIRONMENT = false;
  }

  beforeEach(async () => {
    for (const list of [toasts, actions, alerts]) list.length = 0;
    if (!areas) return;
    const settings = { canUseCRMInfo: true, serasa_motivo_status_validation: true };
    await begin(
      [core, shell, ...areas],
      startAppSuccess({ settings, theme: {}, isAccessibilityActive: false }),
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <EmptyRoot />
      </NavigationContainer>,
    );
  });
  afterEach(async () => {
    react.IS_REACT_ACT_ENVIRONMENT = true;
    await act(async () => ends.forEach((end) => end()));
    ends = [];
    vi.unstubAllGlobals();
  });

  const state = () => created!.appStore.getState();
  const route = () => getCurrentRoute()?.name;
  /** Whether a request of the account is running. */
  const busy = () => {
    const { login, signUp, user } = state();
    return [
      login.loading || login.isSocialLoginLoading,
      signUp.saveUserSerasaLoading || signUp.loadingPersonValidate,
      user.isLoading || user.isLoadingFavoriteStore,
    ].includes(true);
  };

  return {
    toasts,
    actions,
    alerts,
    state,
    busy,
    dispatch: ((action) => created!.appStore.dispatch(action)) as Dispatch<Action>,
    /** Writes the persisted state to the device, as the app does when it ends. */
    flush: () => created!.persistor.flush(),
    idle: () => vi.waitFor(() => expect(busy()).toBe(false)),
    /** Params of the current route. */
    params: () => getCurrentRoute()?.params,
    /** Name of the current route, without its product's prefix. */
    screen: () => route()?.replace(/^.*? - /, ''),
    /** Waits until this route is shown. The name may have its product's prefix. */
    shown: (name: string) => vi.waitFor(() => expect([route(), route()?.replace(/^.*? - /, '')]).toContain(name)),

    /** Renders a component inside the store. */
    draw: (part: ReactElement) =>
      render(
        <SafeAreaProvider initialMetrics={metrics}>
          <Provider store={created!.appStore}>{part}</Provider>
        </SafeAreaProvider>,
      ),

    /** Starts the whole app, with further areas if given. */
    async start(others: readonly Hub[] = []) {
      configureTheme();
      // The tours of home and offers would cover the screens.
      await StorageService.setString(ZOVStorageEnum.TUTORIAL, 'tutorial');
      await StorageService.setObject(ZOVStorageEnum.GP_FIDELITY_TUTORIAL, true);
      await begin(
        [...hubs, ...others],
        fetchAppSettings(),
        <SafeAreaProvider initialMetrics={metrics}>
          {edges ? (
            <SafeAreaInsetsContext.Provider value={edges}>
              <RootContainer />
            </SafeAreaInsetsContext.Provider>
          ) : (
            <RootContainer />
          )}
        </SafeAreaProvider>,
      );
    },

    /** Saves a session of this customer on the device, as if the customer had signed in before. */
    async signIn(cpf = '52998224725') {
      const { accounts } = sandbox.world;
      const customer = accounts.byCpf(cpf)!;
      const { access_token, refresh_token, expires_in } = accounts.signIn(customer);
      await registerToken(`Bearer ${access_token}`, refresh_token, expires_in, String(customer.id));
    },

    /** Stubs `window.open`: the customer consents with this social account, or closes the window if there is none. */
    consentAs(identity?: string) {
      const open = vi.fn((address: string) => {
        const opened = { closed: !identity, location: { href: '' }, close: vi.fn() };
        const choose = async () => {
          const page = await (await fetch(address)).text();
          const link = [...page.matchAll(/href="([^"]+)"/g)].find(([, one]) => one!.includes(`/${identity}?`))![1]!;
          const answer = await fetch(sandbox.url + link.replaceAll('&#38;', '&'), { redirect: 'manual' });
          opened.location.href = answer.headers.get('location')!;
        };
        if (identity) void choose();
        return opened;
      });
      vi.stubGlobal('open', open);
      return open;
    },
  };
}
