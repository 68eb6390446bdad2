/*
 * Tests when the swiper turns pages by itself and which pages it reports. `show` renders it with
 * fake timers and a fixed screen width, and returns a mock that records the requested scrolling
 * and a function that plays the scrolling. The mock moves nothing, so each test must send the
 * positions itself.
 */
import { act, fireEvent, render } from '@testing-library/react';
import { createRef } from 'react';
import { Dimensions } from 'react-native';

import { screenReader } from '@/platform/screenReader/screenReader';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVText } from '../text/ZOVText';
import { ZOVSwiper, type ZOVSwiperHandle, type ZOVSwiperProps } from './ZOVSwiper';

beforeAll(configureTheme);

/**
 * Timers may change state, so time advances inside `act`, which applies the updates before the
 * next check.
 */
const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));

/** Renders three pages, each 390 wide. */
function show(props: ZOVSwiperProps) {
  vi.useFakeTimers();
  // With this width the pages start at 0, 390 and 780.
  const phone = vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 2, fontScale: 1 });
  // Runs after a failed test too, so fake timers and the mocked size don't leak into the next one.
  onTestFinished(() => {
    vi.useRealTimers();
    phone.mockRestore();
  });
  const { container } = render(
    <ZOVSwiper {...props}>
      <ZOVText textKey="Um" />
      <ZOVText textKey="Dois" />
      <ZOVText textKey="Três" />
    </ZOVSwiper>,
  );
  const row = container.querySelector<HTMLElement>('[class*="scrollSnapType"]')!;
  const scroll = vi.fn();
  row.scroll = scroll;
  const move = (scrollLeft: number) => {
    // There is no layout here, so the position is defined by hand. It must be configurable, or a
    // second move would throw.
    Object.defineProperty(row, 'scrollLeft', { value: scrollLeft, configurable: true });
    act(() => void fireEvent.scroll(row));
  };
  return { scroll, move };
}

test('pages turn by themselves, but not while the customer is moving them', () => {
  const { scroll, move } = show({ autoplay: true, duration: 3 });
  // The page is due after 3000 ms. The moves carry the test to 3080 ms, and still no page may
  // turn.
  pass(2900);
  move(40);
  pass(90);
  move(60);
  pass(90);
  expect(scroll).not.toHaveBeenCalled();
  // Back at rest on the first page, a full wait passes and exactly one turn to the second page, at
  // 390, is expected.
  move(0);
  pass(300);
  pass(3000);
  expect(scroll).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ left: 390 }));
});

test("pages don't turn by themselves while a screen reader is active", async () => {
  const isEnabled = vi.spyOn(screenReader, 'isEnabled').mockResolvedValue(true);
  const { scroll } = show({ autoplay: true, duration: 3 });
  // Lets the promise of `isEnabled` resolve before time passes.
  await act(async () => {});
  pass(10_000);
  expect(scroll).not.toHaveBeenCalled();
  isEnabled.mockRestore();
});

test("pages that are only scrolled past aren't reported, unless scrolling stops there", () => {
  const swiper = createRef<ZOVSwiperHandle>();
  const onIndexChanged = vi.fn();
  const { move } = show({ ref: swiper, props: { onIndexChanged } });
  act(() => swiper.current?.turnTo(2));
  // Position 390 is page 1, on the way to page 2, so it must not be reported yet.
  move(390);
  pass(50);
  expect(onIndexChanged).not.toHaveBeenCalled();
  move(780);
  pass(50);
  expect(onIndexChanged.mock.calls).toEqual([[2]]);

  act(() => swiper.current?.turnTo(0));
  // This time scrolling stops on page 1 and never reaches page 0, so after 300 ms page 1 is
  // reported.
  move(390);
  pass(300);
  expect(onIndexChanged.mock.calls).toEqual([[2], [1]]);
});
