/*
 * Checks that the hook starts without a session and then returns the stored one in the form web
 * pages get, along with the customer.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

import { StorageService } from '@/core/storage/StorageService';

import { useStorageInfoForWebview } from './useStorageInfoForWebview';

test("web pages get the customer's token without its type", async () => {
  await StorageService.setObject('auth', { token: 'Bearer abc', refreshToken: 'r', expiresIn: '3600' });
  const user = { id: 1, firstName: 'Ana' };
  // A fixed state is enough, since the hook reads the store but dispatches nothing.
  const store = createStore(() => ({ user: { user } }));
  const { result } = renderHook(useStorageInfoForWebview, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Storage is read asynchronously, so the first render must still have no token.
  expect(result.current.accesstoken).toBeNull();
  await waitFor(() =>
    expect(result.current).toEqual({ accesstoken: 'abc', refreshtoken: 'r', expires: '3600', dataUser: user }),
  );
});
