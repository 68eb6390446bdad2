/*
 * Tests the smaller list parts: page arrows, page labels, pairs of key and value, and a list that
 * settles on a whole row. Callbacks and the browser's `scroll` are mocks, so the checks read which
 * pages or positions were asked for.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVText } from '../text/ZOVText';
import { PaginationLabels } from './PaginationLabels';
import { ZOVCentralizedItemFlatList } from './ZOVCentralizedItemFlatList';
import { ZOVKeyValueList } from './ZOVKeyValueList';
import { ZOVPagination } from './ZOVPagination';

beforeAll(configureTheme);

// The last two columns are the pages expected from the previous and the next arrow. `totalPages`
// acts as the number of the last page, not as a count: 13 of 13 has no next page, and -1 stands
// for an empty list.
test.each([
  ['the first page', { currentPage: 0, initialPage: 0, totalPages: 13 }, [], [1]],
  ['a page between', { currentPage: 5, initialPage: 0, totalPages: 13 }, [4], [6]],
  ['the last page', { currentPage: 13, initialPage: 0, totalPages: 13 }, [12], []],
  ['an only page', { currentPage: 1, initialPage: 1, totalPages: 1 }, [], []],
  ['an empty list', { currentPage: 0, initialPage: 0, totalPages: -1 }, [], []],
])('from %s the arrows lead to pages that exist', (_, pagination, previous, next) => {
  const [onPrevious, onNext] = [vi.fn(), vi.fn()];
  render(<ZOVPagination {...{ pagination, onPrevious, onNext }} getLabel={() => 'Página'} color="red" />);
  // Clicks whatever arrows are there, so an arrow that is absent or disabled leaves its list
  // empty.
  for (const arrow of screen.getAllByRole('button')) fireEvent.click(arrow);
  expect([onPrevious.mock.calls.flat(), onNext.mock.calls.flat()]).toEqual([previous, next]);
});

// Pages count from 0 here: 13 pages of 10 come before this one, so its 5 entries are 131 to 135.
test('the label of a page counts the entries of the whole list', () => {
  expect(PaginationLabels.TOTAL_ELEMENTS({ number: 13, size: 10, numberOfElements: 5, totalElements: 135 })).toBe(
    '131 - 135 de 135',
  );
});

test('a list of pairs without a title leaves no line for one', () => {
  const { container } = render(<ZOVKeyValueList data={[{ key: 'Marca', value: 'Serra Alta' }]} />);
  // React Native for web marks its text elements with `dir=auto`; an empty title would add an
  // empty string to the result.
  const texts = Array.from(container.querySelectorAll('[dir=auto]'), ({ textContent }) => textContent);
  expect(texts).toEqual(['Marca', 'Serra Alta']);
});

// 130 / 40 = 3.25 settles at row 3, which is 120. 140 / 40 = 3.5 goes up to row 4, at 160. A stop
// at 160 is already on a row, so no scrolling is expected.
test.each([
  [130, 120],
  [140, 160],
  [160, undefined],
])('a list of rows of 40 that stops at %i settles at %s', (stop, settled) => {
  // Has to come before the render and the scroll, so that timers started by either are fake ones.
  vi.useFakeTimers();
  render(
    <ZOVCentralizedItemFlatList
      testID="list"
      itemHeight={40}
      data={['a', 'b', 'c', 'd', 'e', 'f']}
      renderItem={({ item }) => <ZOVText textKey={item} />}
    />,
  );
  const list = screen.getByTestId('list');
  const scroll = vi.fn();
  // The test DOM has no layout and doesn't scroll, so the position is fixed by hand and the
  // request to move is only recorded.
  Object.defineProperties(list, { scrollTop: { value: stop }, scroll: { value: scroll } });
  fireEvent.scroll(list);
  act(() => void vi.advanceTimersByTime(500));
  expect(scroll.mock.calls[0]?.[0]?.top).toBe(settled);
  vi.useRealTimers();
});
