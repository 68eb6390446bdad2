/*
 * Checks how the slider turns scroll positions into the active dot, with five slides of width 100
 * in a window of 300. A dot component that prints one letter lets the whole row be compared as a
 * short string.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVText } from '../text/ZOVText';
import { ZOVHorizontalSlider } from './ZOVHorizontalSlider';

beforeAll(configureTheme);

const slider = (slides: readonly string[]) => (
  <ZOVHorizontalSlider
    testID="row"
    slides={slides}
    slideWidth={100}
    renderSlide={({ item }) => <ZOVText textKey={item} />}
    dotsProps={{ DotComponent: ({ active }) => <i>{active ? 'X' : 'o'}</i> }}
  />
);
const dots = () => Array.from(document.querySelectorAll('i'), ({ textContent }) => textContent).join('');

test('the dots follow the row, whose end is its last slide', () => {
  // React Native Web skips scroll events within the same millisecond.
  let now = Date.now();
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => (now += 10));
  onTestFinished(() => clock.mockRestore());
  const { rerender } = render(slider(['a', 'b', 'c', 'd', 'e']));
  expect(dots()).toBe('Xoooo');
  const row = screen.getByTestId('row');
  // The test DOM does no layout, so the sizes are set by hand.
  const scroll = (scrollLeft: number) => {
    Object.defineProperties(row, {
      scrollLeft: { value: scrollLeft, configurable: true },
      offsetWidth: { value: 300, configurable: true },
      scrollWidth: { value: 500, configurable: true },
    });
    fireEvent.scroll(row);
    return dots();
  };
  // The end begins at 500 - 300 - 16 = 184. At 183 rounding 1.83 gives slide 2, and at 184 the
  // last dot takes over.
  expect([49, 50, 183, 184, 200].map(scroll)).toEqual(['Xoooo', 'oXooo', 'ooXoo', 'ooooX', 'ooooX']);
  rerender(slider(['a']));
  expect(dots()).toBe('');
});
