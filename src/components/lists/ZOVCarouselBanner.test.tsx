/*
 * Tests the carousel's automatic scrolling, its pauses and the press on a banner. `open` renders
 * it inside a real navigator and a small store, since it asks both whether it may move. `layOut`
 * then gives the row a size and a scroll position, which the fake timers drive.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVCarouselBanner, type ZOVCarouselBannerProps } from './ZOVCarouselBanner';
import type { CarouselBanner } from './ZOVCarouselBannerItem';

beforeAll(configureTheme);
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const banner = (name: string) => ({
  name,
  accessibilityText: name,
  image: { buyOnline: { url: '/a.svg', link: name } },
});
const five = ['Feira', 'Café', 'Limpeza', 'Adega', 'Churrasco'].map(banner);

async function open(props: Partial<ZOVCarouselBannerProps<CarouselBanner>>, isAccessibilityActive = false) {
  const Stack = createNativeStackNavigator();
  // The action "silence" turns the screen reader off; others leave the state alone.
  const store = createStore((state = { app: { isAccessibilityActive } }, { type }) =>
    type === 'silence' ? { app: { isAccessibilityActive: false } } : state,
  );
  await act(async () => {
    render(
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="home">
              {() => <ZOVCarouselBanner data={five} loading={false} onPress={() => {}} {...props} />}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
  });
  return store;
}

/** Simulates the layout and scrolling of a row as wide as the window. */
function layOut(width: number, contentWidth: number) {
  // The scrolling element is three levels above the first button.
  const row = screen.getAllByRole('button')[0]!.parentElement!.parentElement!.parentElement!;
  let left = 0;
  const move = (x: number) => {
    // Clamped as in a browser: with a width of 390 and content of 1576, the row stops at 1186. No
    // event is fired where the position stays the same.
    const end = Math.max(0, Math.min(x, contentWidth - width));
    if (end === left) return;
    left = end;
    fireEvent.scroll(row);
  };
  Object.defineProperties(row, {
    offsetWidth: { value: width },
    scrollWidth: { value: contentWidth },
    scrollLeft: { get: () => left },
    scroll: { value: ({ left: x }: { left: number }) => move(x) },
  });
  return { move, at: () => left };
}
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test.each([390, 700, 1200])('in a window %i wide the row goes through its banners and round', async (width) => {
  await open({ transitionSeconds: 3 });
  // Padding on both sides, five banners 296 wide and four gaps of 16 make 1576.
  const row = layOut(width, 32 + 5 * 296 + 4 * 16);
  const places = [];
  for (let step = 0; step < 6; step++) {
    places.push(row.at());
    await pass(3000);
  }
  const end = 1576 - width;
  const way = [0, 312, 624, 936, 1248].map((x) => Math.min(x, end));
  // Stops after the first place at the end. In a window 700 wide the end is 876, so the round is
  // 0, 312, 624, 876 and then 0 again; at 1200 it is just 0, 312, 376.
  const round = way.slice(0, way.indexOf(end) + 1);
  expect(places).toEqual(Array.from({ length: 6 }, (_, step) => round[step % round.length]));
});

test("the row doesn't scroll by itself while a screen reader is on or right after a touch", async () => {
  const store = await open({}, true);
  const row = layOut(390, 1576);
  await pass(20_000);
  expect(row.at()).toBe(0);

  act(() => void store.dispatch({ type: 'silence' }));
  await pass(5000);
  // A scroll that the carousel didn't start counts as the customer's. The seven seconds begin anew
  // after it; otherwise the row would move two seconds later.
  act(() => row.move(330));
  await pass(300);
  await pass(6900);
  expect(row.at()).toBe(330);
  await pass(200);
  // At 330 the second banner is already partly out of view, so the third counts as current and the
  // next step goes to the fourth, at 3 * 312.
  expect(row.at()).toBe(936);
});

test('a press hands over the whole banner', async () => {
  const onPress = vi.fn();
  await open({ onPress });
  fireEvent.click(screen.getByRole('button', { name: 'Café' }));
  expect(onPress).toHaveBeenCalledExactlyOnceWith(five[1]);
});
