/*
 * Checks the card, the safe area and the scroll view by what they render in the DOM. The first two
 * tests are tables whose rows hold props and the computed styles expected for them. The last one
 * sets sizes by hand and sends scroll events. Expected values that differ by brand depend on
 * `IS_KE`.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { IS_KE } from '@/environments/brand';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVCard, type ZOVCardProps } from './ZOVCard';
import { ZOVSafeAreaView, type ZOVSafeAreaViewProps } from './ZOVSafeAreaView';
import { ZOVScrollView } from './ZOVScrollView';

beforeAll(configureTheme);

const styleOf = (id: string) => getComputedStyle(screen.getByTestId(id));

// In the third row `float` wins although `base` is written after it, as the order of the props
// doesn't count. The last row shows that the caller's padding of 3 replaces the card's 12.
test.each<[ZOVCardProps, padding: string, shadow: string, opacity: string]>([
  [{}, '0px', '0px 1px 2px', '0.20'],
  [{ base: true }, '12px', '0px 1px 5px', IS_KE ? '0.10' : '0.06'],
  [{ float: true, base: true }, '12px', '0px 8px 16px', IS_KE ? '0.20' : '0.12'],
  [{ above: true, style: { padding: 3 } }, '3px', '0px -1px 5px', '0.06'],
])('the card %o has its shadow', (props, padding, shadow, opacity) => {
  render(<ZOVCard testID="card" {...props} />);
  const { paddingTop, boxShadow } = styleOf('card');
  expect([paddingTop, boxShadow]).toEqual([padding, `${shadow} rgba(0,0,0,${opacity})`]);
});

// The insets are 44 and 34. In the last row the vertical padding of 10 replaces both, and the 99
// in the second style is ignored.
test.each<[ZOVSafeAreaViewProps, top: string, bottom: string]>([
  [{}, '44px', '0px'],
  [{ forceInset: { top: 'never', bottom: 'always' } }, '0px', '34px'],
  [{ style: { paddingTop: 5 }, forceInset: { bottom: 'never' } }, '5px', '0px'],
  [{ style: [{ paddingVertical: 10 }, { paddingTop: 99 }], forceInset: { bottom: 'always' } }, '10px', '10px'],
])('with %o the content stays clear of the screen edges', (props, top, bottom) => {
  render(
    <SafeAreaInsetsContext.Provider value={{ top: 44, bottom: 34, left: 0, right: 0 }}>
      <ZOVSafeAreaView testID="area" {...props} />
    </SafeAreaInsetsContext.Provider>,
  );
  const { paddingTop, paddingBottom } = styleOf('area');
  expect([paddingTop, paddingBottom]).toEqual([top, bottom]);
});

/** Tests have no layout, so the sizes are set here. */
const scrollTo = (element: Element, position: object, sizes: object) => {
  for (const [name, value] of Object.entries({ ...sizes, ...position })) {
    // Defined as configurable, so that the same element can be given another position later.
    Object.defineProperty(element, name, { configurable: true, writable: true, value });
  }
  fireEvent.scroll(element);
};

test('a list calls back near its end', () => {
  const onScrollEnd = vi.fn();
  render(<ZOVScrollView testID="list" scrollEventThrottle={1} onScrollEnd={onScrollEnd} />);
  // The callback is due from 1000 - 350 = 650 on. A position of 49 reaches 600 + 49 = 649, just
  // short of it, and 50 reaches it exactly.
  const sizes = { offsetHeight: 600, scrollHeight: 1000 };
  scrollTo(screen.getByTestId('list'), { scrollTop: 49 }, sizes);
  expect(onScrollEnd).not.toHaveBeenCalled();
  // Scroll events are throttled by the clock, so it reads 100 ms later once. Otherwise the second
  // event could be dropped for following the first too closely.
  vi.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 100);
  scrollTo(screen.getByTestId('list'), { scrollTop: 50 }, sizes);
  expect(onScrollEnd).toHaveBeenCalledTimes(1);
});
