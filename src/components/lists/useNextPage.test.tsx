/*
 * Tests when a list asks for its next page, using a small component that runs `useNextPage` and
 * renders only its footer. Rerenders with a new or an unchanged `loaded` array play the success or
 * failure of a request, and the count of `onLoad` calls shows who asked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { configureTheme } from '@/theme/configureTheme';

import { useNextPage } from './useNextPage';

beforeAll(configureTheme);

test('the end of a list asks for one page; after a failure only the customer does', () => {
  const onLoad = vi.fn();
  // Set anew by each render, so later calls use the handlers that belong to the latest props.
  let page!: ReturnType<typeof useNextPage>;
  const List = (pages: { readonly loaded: readonly number[]; readonly isLoading: boolean }) => {
    page = useNextPage({ ...pages, isComplete: false, onLoad });
    return page.footer;
  };
  const scrollTo = (y: number) => {
    const size = { width: 390, height: 800 };
    const nativeEvent = {
      contentOffset: { x: 0, y },
      layoutMeasurement: size,
      contentSize: { width: 390, height: 2000 },
    };
    act(() => page.onScroll({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>));
  };
  const first = [1, 2];
  const { rerender } = render(<List loaded={first} isLoading={false} />);
  // 600 + 800 = 1400 is well short of 1980, where the end begins.
  scrollTo(600);
  expect(onLoad).not.toHaveBeenCalled();
  // Several scroll events arrive before the next render.
  scrollTo(1190);
  scrollTo(1200);
  expect(onLoad).toHaveBeenCalledTimes(1);

  rerender(<List loaded={first} isLoading />);
  // Loading has stopped with the same array as before, which counts as a failure.
  rerender(<List loaded={first} isLoading={false} />);
  scrollTo(1200);
  expect(onLoad).toHaveBeenCalledTimes(1);
  // The link calls `onLoad` directly and so gets past the guard that allows one request per array.
  fireEvent.click(screen.getByRole('link', { name: 'Tente novamente' }));
  expect(onLoad).toHaveBeenCalledTimes(2);

  rerender(<List loaded={first} isLoading />);
  // A new array marks success: it removes the link and lets scrolling ask again.
  rerender(<List loaded={[1, 2, 3]} isLoading={false} />);
  expect(screen.queryByRole('link')).toBeNull();
  scrollTo(1200);
  expect(onLoad).toHaveBeenCalledTimes(3);

  // A page that doesn't fill the screen can't be scrolled.
  rerender(<List loaded={[1, 2, 3, 4]} isLoading={false} />);
  page.onEndReached();
  page.onEndReached();
  expect(onLoad).toHaveBeenCalledTimes(4);
});
