/*
 * Tests when the button back to the top appears and how recycled rows are sorted in the DOM.
 * Timers are faked, and sizes and positions are defined by hand because the test DOM computes no
 * layout.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Dimensions } from 'react-native';

import { configureTheme } from '@/theme/configureTheme';

import { sortRowsInDom } from './sortRowsInDom';
import { ZOVBackToTopList } from './ZOVBackToTopList';

beforeAll(configureTheme);
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
const isShown = () => screen.queryByRole('button', { name: 'Voltar ao topo' }) !== null;

test('the button shows only far down on the way up, and goes some time after the list has come to rest', () => {
  const [onScroll, onMomentumScrollEnd] = [vi.fn(), vi.fn()];
  render(<ZOVBackToTopList testID="list" {...{ onScroll, onMomentumScrollEnd }} />);
  const list = screen.getByTestId('list');
  // The window height is the limit for the button: 845 is far enough down, 844 is not.
  const phone = vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 2, fontScale: 1 });
  let scrollTop = 0;
  const scroll = vi.fn();
  Object.defineProperties(list, {
    scrollTop: { get: () => scrollTop },
    offsetHeight: { value: 800 },
    scrollHeight: { value: 10_000 },
    scroll: { value: scroll },
  });
  const scrollTo = (top: number) => {
    scrollTop = top;
    fireEvent.scroll(list);
    // Long enough for the list to count as at rest, so each call leads to one
    // `onMomentumScrollEnd`.
    pass(400);
    return isShown();
  };

  // 5000 and 5100 go down, 5050 goes up, 5060 down again, 845 up; 844 also goes up but is no
  // longer beyond one window height.
  expect([5000, 5100, 5050, 5060, 845, 844].map(scrollTo)).toEqual([false, false, true, false, true, false]);

  scrollTo(5000);
  scrollTo(4900);
  // The button is still there 1600 ms after the last scroll event.
  pass(1200);
  expect(isShown()).toBe(true);
  fireEvent.click(screen.getByRole('button'));
  expect(scroll).toHaveBeenCalledWith(expect.objectContaining({ top: 0 }));
  pass(600);
  expect(isShown()).toBe(false);
  // Six positions in the list above and two after it. The replaced `scroll` doesn't move the list,
  // so the click adds no event and the last offset stays 4900.
  expect(onMomentumScrollEnd).toHaveBeenCalledTimes(8);
  expect(onScroll.mock.lastCall?.[0].nativeEvent.contentOffset.y).toBe(4900);
  phone.mockRestore();
});

test('recycled rows are put in the order in which they are seen, round the one with the focus', () => {
  const list = document.createElement('div');
  const row = (top: number) => `<div style="position: absolute" id="${top}"><button>${top}</button></div>`;
  list.innerHTML = `<div><header></header><div>${[300, 100, 400, 0, 200].map(row).join('')}</div></div>`;
  document.body.append(list);
  const rows = () => Array.from(list.querySelectorAll('div[id]')) as HTMLElement[];
  for (const one of rows()) Object.defineProperty(one, 'offsetTop', { value: Number(one.id) });
  // The first button in the DOM belongs to row 300, which ends up fourth. An element taken out of
  // the DOM loses the focus, so the other rows have to move around this one.
  const focused = list.querySelector('button')!;
  focused.focus();
  sortRowsInDom(list);
  expect(rows().map(({ id }) => id)).toEqual(['0', '100', '200', '300', '400']);
  expect(document.activeElement).toBe(focused);
  list.remove();
});
