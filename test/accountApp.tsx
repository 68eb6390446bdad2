import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import type { Action, Dispatch } from 'redux';
import { takeEvery } from 'typed-redux-saga';

import { withBaseNavigator } from '@/app/navigation/withBaseNavigator';
import { core, shell } from '@/app/store/core';
import { createAppStore } from '@/app/store/createAppStore';
import { type Toast, ToastrService } from '@/components/popups/ToastrService';
import { type GlobalAlert, ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { startAppSuccess } from '@/core/app/actions';
import { emitter } from '@/core/emitter';
import { registerToken } from '@/core/http/token';
import { type Hub, runAll } from '@/core/hub';
import { LOGIN_STACK } from '@/core/navigation/loginStack';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { account } from '@/features/account';
// At hand from the start, as on a phone.
import '@/features/account/sagas';

import type { useSandbox } from './sandbox';
import { stoppableSagas } from './stoppableSagas';

const Nothing = () => null;
const LoginArea = withBaseNavigator(
  LOGIN_STACK.SCREEN.HOME,
  Object.values(LOGIN_STACK.SCREEN).map((name) => ({ name, component: Nothing })),
);
const Root = withBaseNavigator(ROOT_STACKS.LOGIN, [
  { name: ROOT_STACKS.LOGIN, component: LoginArea },
  { name: ROOT_STACKS.LOADING, component: Nothing },
  { name: ROOT_STACKS.TABBAR, component: Nothing },
]);
const react = globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean };

/**
 * Called at the top of a test file: each test gets the store of the shell, the account area and the others, and the
 * login area's routes with nothing on them.
 */
export function accountApp(sandbox: ReturnType<typeof useSandbox>, others: readonly Hub[] = []) {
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
  let created: ReturnType<typeof createAppStore>;
  let ends: (() => void)[] = [];

  beforeEach(async () => {
    for (const list of [toasts, actions, alerts]) list.length = 0;
    const sagas = stoppableSagas();
    created = createAppStore([...sagas.watchers, core, shell, account, ...others, recorder]);
    const { appStore, persistor } = created;
    await persistor.restored;
    const settings = { canUseCRMInfo: true, serasa_motivo_status_validation: true };
    appStore.dispatch(startAppSuccess({ settings, theme: {}, isAccessibilityActive: false }));
    ends = [
      persistor.stop,
      sagas.stop,
      emitter.on(ToastrService.EVENTS.TOASTR_CREATED, ({ message }: Toast) => void toasts.push(message)),
      emitter.on(ZOVGlobalAlert.GLOBAL_ALERT_EVENT, (alert: GlobalAlert) => void alerts.push(alert)),
    ];
    await act(async () => {
      render(
        <NavigationContainer ref={navigationRef} navigationInChildEnabled>
          <Root />
        </NavigationContainer>,
      );
    });
    // From here on answers of the back-end move the screens, whenever they come.
    react.IS_REACT_ACT_ENVIRONMENT = false;
  });
  afterEach(async () => {
    react.IS_REACT_ACT_ENVIRONMENT = true;
    await act(async () => ends.forEach((end) => end()));
    vi.unstubAllGlobals();
  });

  const state = () => created.appStore.getState();
  /** Whether something on screen still turns. */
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
    dispatch: ((action) => created.appStore.dispatch(action)) as Dispatch<Action>,
    /** What the app leaves on the device when it ends. */
    flush: () => created.persistor.flush(),
    idle: () => vi.waitFor(() => expect(busy()).toBe(false)),
    shown: (route: string) => vi.waitFor(() => expect(getCurrentRoute()?.name).toBe(route)),

    /** Gives the app a session of this customer, as the last run may have left it. */
    async restoreSession(cpf: string) {
      const { accounts } = sandbox.world;
      const session = accounts.signIn(accounts.byCpf(cpf)!);
      await registerToken(`Bearer ${session.access_token}`, session.refresh_token, session.expires_in);
    },

    /** Gives the app a browser whose customer consents with this social account, or closes the window. */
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
