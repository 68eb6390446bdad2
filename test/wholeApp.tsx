import { act, render } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Action, Dispatch } from 'redux';
import { takeEvery } from 'typed-redux-saga';

import { RootContainer } from '@/app/navigation/RootContainer';
import { createAppStore } from '@/app/store/createAppStore';
import { hubs } from '@/app/store/hubs';
import { type Toast, ToastrService } from '@/components/popups/ToastrService';
import { fetchAppSettings } from '@/core/appSettings/actions';
import { emitter } from '@/core/emitter';
import { registerToken } from '@/core/http/token';
import { type Hub, runAll } from '@/core/hub';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { configureTheme } from '@/theme/configureTheme';
// At hand from the start, as on a phone.
import '@/features/account/sagas';

import type { useSandbox } from './sandbox';
import { stoppableSagas } from './stoppableSagas';

const react = globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean };
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

/** Called at the top of a test file: each test may start the app, with every area. */
export function wholeApp(sandbox: ReturnType<typeof useSandbox>, others: readonly Hub[] = []) {
  const actions: Action[] = [];
  const toasts: string[] = [];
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

  beforeEach(() => {
    actions.length = 0;
    toasts.length = 0;
  });
  afterEach(async () => {
    react.IS_REACT_ACT_ENVIRONMENT = true;
    await act(async () => ends.forEach((end) => end()));
    ends = [];
  });

  const screen = () => getCurrentRoute()?.name.replace(/^.*? - /, '');
  return {
    actions,
    toasts,
    dispatch: ((action) => created!.appStore.dispatch(action)) as Dispatch<Action>,
    state: () => created!.appStore.getState(),
    /** The route that is shown, without its product's name. */
    screen,
    shown: (name: string) => vi.waitFor(() => expect(screen()).toBe(name), 5000),

    async signIn(cpf = '52998224725') {
      const { accounts } = sandbox.world;
      const session = accounts.signIn(accounts.byCpf(cpf)!);
      await registerToken(`Bearer ${session.access_token}`, session.refresh_token, session.expires_in);
    },

    async start() {
      configureTheme();
      const sagas = stoppableSagas();
      created = createAppStore([...sagas.watchers, ...hubs, ...others, recorder]);
      const { appStore, persistor } = created;
      await persistor.restored;
      appStore.dispatch(fetchAppSettings());
      ends = [
        persistor.stop,
        sagas.stop,
        emitter.on(ToastrService.EVENTS.TOASTR_CREATED, ({ message }: Toast) => void toasts.push(message)),
      ];
      await act(async () => {
        render(
          <SafeAreaProvider initialMetrics={metrics}>
            <Provider store={appStore}>
              <RootContainer />
            </Provider>
          </SafeAreaProvider>,
        );
      });
      // From here on answers of the back-end move the screens, whenever they come.
      react.IS_REACT_ACT_ENVIRONMENT = false;
    },
  };
}
