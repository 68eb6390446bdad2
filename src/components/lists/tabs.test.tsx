/*
 * Tests the tab view, where swiped pages and a strip of titles follow each other. The test DOM
 * measures nothing, so the helpers supply layouts and scroll positions: `open` renders and gives
 * the view its width, and only then can `scrollPages` act out a swipe. The last test checks the
 * arithmetic of `stripScroll` without rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVText } from '../text/ZOVText';
import { stripScroll } from './tabPlaces';
import { ZOVTabHeading } from './ZOVTabHeading';
import { ZOVTabView, type ZOVTabViewProps } from './ZOVTabView';

configureTheme();

const WIDTH = 390;
const tab = (name: string) => screen.getByRole('tab', { name });
/**
 * Throws unless exactly one tab is selected, so each use also checks that.
 */
const chosen = () => screen.getByRole('tab', { selected: true }).getAttribute('aria-label');

function view(props: Partial<ZOVTabViewProps>) {
  return (
    <ZOVTabView contentScrollView={{ testID: 'pages' }} {...props}>
      {['Frutas', 'Bebidas', 'Limpeza', 'Pet'].map((title, index) => (
        <ZOVTabHeading key={title} title={title} category={{ id: index }}>
          <ZOVText textKey={`Ofertas de ${title}`} />
        </ZOVTabHeading>
      ))}
    </ZOVTabView>
  );
}
/** Reports a view's layout, as a browser does. */
const layOut = (element: Element, x: number, width: number) =>
  act(async () => Reflect.get(element, '__reactLayoutHandler')({ nativeEvent: { layout: { x, width } } }));
/**
 * The layout goes to the element two levels above the scroll view, so this depends on the nesting
 * inside `ZOVTabView`. Returns `rerender` for tests that change props.
 */
async function open(props: Partial<ZOVTabViewProps>) {
  const { rerender } = render(view(props));
  await layOut(screen.getByTestId('pages').parentElement!.parentElement!, 0, WIDTH);
  return rerender;
}
/** Scrolls the pages, as a browser does. */
async function scrollPages(...positions: number[]) {
  const pages = screen.getByTestId('pages');
  await act(async () => {
    for (const position of positions) {
      // Must be configurable, since the next position defines the same property again.
      Object.defineProperty(pages, 'scrollLeft', { value: position * WIDTH, configurable: true });
      fireEvent.scroll(pages);
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    // A longer rest than the 20 ms between positions, so that the swipe counts as ended.
    await new Promise((resolve) => setTimeout(resolve, 100));
  });
}

test('only the page where a swipe ends is reported, with what it is about; the first one is not', async () => {
  const onChangeTab = vi.fn();
  await open({ initialTab: 2, onChangeTab });
  expect(chosen()).toBe('Limpeza');
  // A page that hasn't been shown yet isn't rendered.
  expect(screen.queryByText('Ofertas de Frutas')).toBeNull();
  await scrollPages(2);
  expect(onChangeTab).not.toHaveBeenCalled();
  // Halfway between pages 1 and 2 the choice stays with page 2.
  await scrollPages(1.5);
  expect(chosen()).toBe('Limpeza');
  // One swipe that passes page 1 on its way; only page 0, where it ends, may be reported.
  await scrollPages(1, 0.4, 0);
  expect(chosen()).toBe('Frutas');
  expect(onChangeTab).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ index: 0, title: 'Frutas', category: { id: 0 } }),
  );
});

test('a press and a new `selectedPage` move the pages; an invalid page does nothing', async () => {
  const scroll = vi.fn();
  const rerender = await open({ initialTab: -1 });
  expect(chosen()).toBe('Frutas');
  // Replaced after `open`, so scrolling done while mounting isn't recorded.
  screen.getByTestId('pages').scroll = scroll;
  fireEvent.click(tab('Pet'));
  rerender(view({ selectedPage: 1 }));
  rerender(view({ selectedPage: 9 }));
  rerender(view({ selectedPage: null }));
  // Dividing by the width turns offsets into pages: 3 from the press on the last title, 1 from
  // `selectedPage`. The values 9 and `null` add no call.
  expect(scroll.mock.calls.map(([{ left }]) => left / WIDTH)).toEqual([3, 1]);
});

test('a title that is measured again is counted once', async () => {
  const onTabsMounted = vi.fn();
  await open({ onTabsMounted });
  await layOut(tab('Bebidas'), 80, 90);
  await layOut(tab('Frutas'), 0, 80);
  await layOut(tab('Bebidas'), 84, 90);
  // The titles come back in the order of their keys, although the second was measured first, and
  // its later `x` of 84 has replaced 80.
  expect(onTabsMounted.mock.lastCall?.[0]).toMatchObject([
    { key: 0, x: 0, width: 80 },
    { key: 1, x: 84, width: 90 },
  ]);
});

// Centralized, a title scrolls to its own middle: 80 + 120 / 2 = 140. Otherwise the first gives
// its `x`, 0, the middle one 80 + 60 - 200 = -60, and the last 200 - 60 = 140. Positions between
// pages are interpolated, so 0.5 gives -30.
test.each([
  [true, [40, 90, 140, 200, 260]],
  [false, [0, -30, -60, 40, 140]],
])('the titles go along with the pages; in the middle of the screen: %s', (centralized, scrolls) => {
  const places = [0, 80, 200].map((x, key) => ({ key, x, width: key ? 120 : 80, tabScroll: x }));
  const at = (position: number) => stripScroll(places, position, { centralized, windowWidth: 400 });
  expect([0, 0.5, 1, 1.5, 2].map(at)).toEqual(scrolls);
  // Positions beyond either end are held at the first or last page.
  expect([at(-1), at(5)]).toEqual([scrolls[0], scrolls[4]]);
});
