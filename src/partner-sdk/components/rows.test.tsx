/*
 * Renders the carousels, the tips and the HTML page and checks what can be pressed, what handlers
 * receive and what the embedded page contains. Rerendering the same tree with other props shows
 * that buttons depend on the handlers passed.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { BrandCardCarousel } from './BrandCardCarousel';
import { BrandCategoryCarousel } from './BrandCategoryCarousel';
import { HTML } from './HTML';
import { InfoAboutOrbyCardList } from './InfoAboutOrbyCardList';

test('pressing a partner passes its whole record; without a handler nothing can be pressed', () => {
  // The second partner differs in having a currency of 0, which must leave it without a button.
  const brands = [
    { currency: 3, logoUrl: '/casalto.svg', id: 'casalto' },
    { currency: 0, logoUrl: '/none.svg', id: 'none' },
  ];
  const onPressItem = vi.fn();
  const { rerender } = render(<BrandCardCarousel brandData={brands} onPressItem={onPressItem} />);
  expect(screen.getByRole('heading').textContent).toBe('Junte orby comprando on-line na Loja Orby');
  // This query throws unless exactly one button exists, so it also proves that the second partner
  // has none.
  fireEvent.click(screen.getByRole('button'));
  // The handler gets the record and its index, and is called once.
  expect(onPressItem.mock.calls).toEqual([[brands[0], 0]]);

  rerender(<BrandCardCarousel brandData={brands} title="Lojas" onPressTitleButton={() => {}} />);
  // Without onPressItem only the title's button is left.
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(['ver zure']);
  rerender(<BrandCategoryCarousel brandCategoryData={[{ image: '/a.svg', description: 'Beleza' }]} />);
  // The missing button must be null, while anything() accepts whatever element was found for the
  // text.
  expect([screen.getByText('Beleza'), screen.queryByRole('button')]).toEqual([expect.anything(), null]);
});

test('there are four default tips', () => {
  render(<InfoAboutOrbyCardList direction="row" />);
  expect(screen.getByText(/cookies/)).toBeTruthy();
  // Counts drawings in the document, so an additional icon in the section would break it.
  expect(document.querySelectorAll('svg')).toHaveLength(4);
});

test("a long HTML text is rendered in a sandboxed page with the programme's font", () => {
  const { container } = render(<HTML html="<h1>Regulamento</h1>" />);
  const frame = container.querySelector('iframe')!;
  // The page is passed as text in this attribute, so its content can be checked without loading
  // it. The font size expected below is 40 × 390 / 980 = 15.918, rounded to two decimals.
  const page = frame.getAttribute('srcdoc')!;
  // Anchored at both ends: fonts, styles and text must follow in this order, with nothing around
  // them.
  expect(page).toMatch(
    /^<header><link rel="preconnect".*<style>\* \{ font-family: 'Nunito Sans'.*<\/style><h1>Regulamento<\/h1>$/,
  );
  // Phones use a font size of 40 on a page 980 pixels wide.
  expect(page).toContain('font-size: 15.92px');
  // Without this token the browser gives the page an origin of its own, which keeps its scripts
  // from the app's document and storage.
  expect(frame.getAttribute('sandbox')).not.toContain('allow-same-origin');
});
