/*
 * Renders the hook in a real native stack, with a Redux store that records every action, and
 * presses banners with different flags. The spy on `open` shows what went to the browser, the
 * recorded actions show the deep links, and the current route shows the web view.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { type Action, legacy_createStore as createStore } from 'redux';

import { redirectDeepLink } from '@/core/links/actions';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';

import { useBannerPress } from './useBannerPress';

const url = 'https://www.ruvena.example/produto/1';

test("a banner's flags decide where it opens, and a quick second press is ignored", async () => {
  const actions: Action[] = [];
  const store = createStore((_: object | undefined, action: Action) => {
    actions.push(action);
    return {};
  });
  const open = vi.spyOn(globalThis, 'open').mockReturnValue(null);
  // Assigned while Home renders, so it can be called only after the first act has finished.
  let press!: ReturnType<typeof useBannerPress>;
  const Home = () => {
    press = useBannerPress();
    return null;
  };
  const Stack = createNativeStackNavigator();
  await act(async () => {
    render(
      <Provider store={store}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="home" component={Home} />
            <Stack.Screen name={ROOT_STACKS.WEBVIEW} component={Home} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
  });
  // Redux dispatches an init action when the store is created, which would spoil the comparison
  // below.
  actions.length = 0;

  await act(async () => {
    // The first two presses have no url and do nothing. The third sets both flags, and the
    // external one wins, so it leaves no deep link among the actions.
    press(null, 'app');
    press({ isInternalNavigation: true }, 'app');
    press({ url, isExternalRedirect: true, isInternalNavigation: true });
  });
  expect(open.mock.calls.map(([address]) => address)).toEqual([url]);
  press({ url, isInternalNavigation: true });
  // Falls within the pause begun by the press before it, so it is dropped although its url
  // differs.
  press({ url: `${url}2`, isInternalNavigation: true });
  expect(actions).toEqual([redirectDeepLink(url)]);

  await act(async () => press({ url, description: 'Ofertas' }));
  expect(getCurrentRoute()?.params).toMatchObject({ uri: url, title: 'Ofertas' });
  open.mockRestore();
});
