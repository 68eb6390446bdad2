/*
 * Renders each hook alone, or inside a small navigator, and checks what it returns or how often it
 * calls back. Window size, picture requests and the feature setting are replaced or changed by the
 * tests, while storage is used through the real service calls. Settings and stored values are
 * shared between tests, so a test that changes a setting or mock has to put it back.
 */
import { CommonActions, NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook, waitFor } from '@testing-library/react';
import { Dimensions, Image } from 'react-native';

import settings from '#settings';
import { StorageService } from '@/core/storage/StorageService';

import { useBannerHeight } from './useBannerHeight';
import { isOlderDevice } from './useIsOlderDeviceVersion';
import { useLocalFeatureToggle } from './useLocalFeatureToggle';
import { usePreventNavigation } from './usePreventNavigation';
import { useResizeImageHeight } from './useResizeImageHeight';
import { useTutorial } from './useTutorial';

// Android is judged by API level alone, so 27 is older and 28 is not. Other phones use the major
// version: "13.7" parses to 13, and an empty version counts as 0, hence older.
test.each([
  ['android', '27', '8.1', true],
  ['android', '28', '9', false],
  ['ios', '-1', '13.7', true],
  ['ios', '-1', '14.0', false],
  ['ios', '-1', '', true],
  ['web', '-1', '0', false],
] as const)('%s with API level %s and system %s counts as older: %s', (os, apiLevel, systemVersion, isOlder) => {
  expect(isOlderDevice({ os, apiLevel, systemVersion })).toBe(isOlder);
});

// The scale is the width divided by 390, capped at 1: 320 / 390 × 100 rounds to 82, while 430
// stays at 100.
test.each([
  [320, 82],
  [390, 100],
  [430, 100],
])('in a window of %i points a banner of the full width is %i high, and not squeezed', (width, height) => {
  const window = vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 844, scale: 2, fontScale: 1 });
  expect(renderHook(() => useBannerHeight(100)).result.current).toBe(height);
  window.mockRestore();
});

describe("a developer's switch", () => {
  const toggles = settings as { LOCAL_FEATURE_TOGGLE_ENABLED: boolean };
  // The hook reads this same settings object, so a switch left on would leak into the next test.
  afterEach(() => {
    toggles.LOCAL_FEATURE_TOGGLE_ENABLED = false;
  });

  test('keeps its value across restarts', async () => {
    toggles.LOCAL_FEATURE_TOGGLE_ENABLED = true;
    const first = renderHook(() => useLocalFeatureToggle('NEW_HOME'));
    await act(async () => first.result.current[1]());
    expect(first.result.current[0]).toBe(true);
    first.unmount();

    const second = renderHook(() => useLocalFeatureToggle('NEW_HOME'));
    await waitFor(() => expect(second.result.current[0]).toBe(true));
    await act(async () => second.result.current[1]());
    // Switching off stores false, which reads back as an empty string. The hook turns the stored
    // text into a boolean, so a text such as "false" would count as on.
    expect(await StorageService.getString('NEW_HOME')).toBe('');
  });

  test('is off for customers, whatever is stored', async () => {
    await StorageService.setString('NEW_HOME', true);
    const { result } = renderHook(() => useLocalFeatureToggle('NEW_HOME'));
    // Gives effects and pending promises time to finish; otherwise the check could pass before a
    // stored value had a chance to appear.
    await act(async () => {});
    expect(result.current[0]).toBe(false);
  });
});

test('quick taps open a screen once, and it opens again after coming back', async () => {
  const opened = vi.fn();
  let open = () => {};
  const Home = () => {
    open = usePreventNavigation(opened);
    return null;
  };
  const ref = createNavigationContainerRef();
  const Stack = createNativeStackNavigator();
  await act(async () => {
    render(
      <NavigationContainer ref={ref}>
        <Stack.Navigator>
          <Stack.Screen name="home" component={Home} />
          <Stack.Screen name="next" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
  });
  // Both screens render Home, so opening "next" replaces `open` with that screen's callback. This
  // copy keeps the first screen's own.
  const openHome = open;
  openHome();
  openHome();
  expect(opened).toHaveBeenCalledTimes(1);

  await act(async () => ref.dispatch(CommonActions.navigate('next')));
  await act(async () => ref.goBack());
  openHome();
  expect(opened).toHaveBeenCalledTimes(2);
});

test("a banner gets the height of the picture's own proportions, and never that of an earlier picture", () => {
  // Requests are collected rather than answered, so the test decides when each size arrives.
  const requests: { uri: string; ok: (w: number, h: number) => void; fail: (error: unknown) => void }[] = [];
  const getSize = vi
    .spyOn(Image, 'getSize')
    .mockImplementation(((uri: string, ok: never, fail: never) => void requests.push({ uri, ok, fail })) as never);
  const { result, rerender } = renderHook(({ uri }) => useResizeImageHeight(uri, 300), { initialProps: { uri: 'a' } });
  expect(result.current).toEqual({ height: 0, error: false, isLoadingHeight: true });

  // 300 wide at 1000 × 500 gives 300 × 500 / 1000 = 150.
  act(() => requests[0]?.ok(1000, 500));
  expect(result.current).toEqual({ height: 150, error: false, isLoadingHeight: false });

  // The second change makes the request for "b" outdated. Its square size would give 300, but the
  // height stays 150 and loading continues until "c" is answered.
  rerender({ uri: 'b' });
  rerender({ uri: 'c' });
  act(() => requests[1]?.ok(100, 100));
  expect(result.current).toMatchObject({ height: 150, isLoadingHeight: true });
  act(() => requests[2]?.fail('gone'));
  expect(result.current).toEqual({ height: 150, error: 'gone', isLoadingHeight: false });
  getSize.mockRestore();
});

test('a tutorial shows once, also when asked for twice at a time', async () => {
  const show = vi.fn();
  const { result } = renderHook(() => useTutorial('MY_PRIZES_HOME', show));
  // Both calls start before the stored flag is written, so they must share one run. The later call
  // is stopped by the flag itself.
  await Promise.all([result.current(), result.current()]);
  await result.current();
  expect(show).toHaveBeenCalledTimes(1);
  await renderHook(() => useTutorial('OTHER', show)).result.current();
  expect(show).toHaveBeenCalledTimes(2);
});
