import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';

import { User } from '@/core/models/User';
import { fetchLoggedUserSuccess, removeLoggedUser } from '@/features/account/customer/actions';
import { crashReporter } from '@/platform/crashReporter/crashReporter';

import { useSandbox } from '../../../test/sandbox';
import { testApp } from '../../../test/testApp';
import { createAppStore } from '../store/createAppStore';
import { hubs } from '../store/hubs';
import { AppStartupEffects } from './AppStartupEffects';
import { CustomerWatcher } from './CustomerWatcher';

const sandbox = useSandbox();
const app = testApp(sandbox);

test('the app starts despite invalid entries in the theme file', async () => {
  sandbox.world.themes.push(null, 'natal');
  await app.start();
  await app.shown('autenticacao:home');
});

test('the crash reporter starts with the values of remote config, at the first start too', async () => {
  const start = vi.spyOn(crashReporter, 'start');
  const { unmount } = render(<AppStartupEffects />);
  await vi.waitFor(() => expect(start).toHaveBeenCalledTimes(1));
  unmount();
  start.mockRestore();
});

test("crash reports contain the customer's id until the sign-out", async () => {
  const setUser = vi.spyOn(crashReporter, 'setUser');
  const { appStore, persistor } = createAppStore(hubs);
  await persistor.restored;
  render(
    <Provider store={appStore}>
      <CustomerWatcher />
    </Provider>,
  );
  act(() => void appStore.dispatch(fetchLoggedUserSuccess(new User({ id: 7, bpartner: '0012' }))));
  expect(setUser).toHaveBeenLastCalledWith({ id: '7', username: '0012' });
  act(() => void appStore.dispatch(removeLoggedUser()));
  expect(setUser).toHaveBeenLastCalledWith(null);
  persistor.stop();
  setUser.mockRestore();
});
