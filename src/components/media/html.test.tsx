/*
 * Checks how HTML becomes readable text, which links can be opened and how tag styles are
 * inherited. The first tests compare only the resulting paragraphs, through a helper that renders
 * and cleans up by itself; the later ones look at the rendered elements.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';

import { HtmlText } from './HtmlText';

configureTheme();

/** Returns the paragraphs as the customer reads them. */
const paragraphs = (html: string) => {
  const { unmount } = render(<HtmlText html={html} testID="html" />);
  // On the web an outer text becomes a `div` with `dir=auto` and texts nested in it become spans,
  // so each match is one whole paragraph.
  const found = Array.from(screen.getByTestId('html').querySelectorAll('div[dir=auto]'), (text) => text.textContent);
  unmount();
  return found;
};

// Line breaks in the source collapse to a space while `br` makes a real one, empty paragraphs
// vanish, list markers are texts of their own, and an unclosed tag ends with the text.
test.each([
  ['Sem marcas & simples', ['Sem marcas & simples']],
  ['<p>Oi,\n  <b> tudo </b> bem?</p> <p></p>fim &amp; pronto', ['Oi, tudo bem?', 'fim & pronto']],
  ['<div>um<br/> dois<br></div>', ['um\ndois']],
  [
    '<ul><li>Sal</li><li>Ovo</li></ul><ol><li>Bata</li><li>Asse</li></ol>',
    ['•', 'Sal', '•', 'Ovo', '1.', 'Bata', '2.', 'Asse'],
  ],
  ['<script>alert(1)</script><style>p{}</style>Texto <b>aberto', ['Texto aberto']],
])('reads %s', (html, texts) => {
  expect(paragraphs(html)).toEqual(texts);
});

test('shows endless nesting as it came', () => {
  // Makes 40,000 nested tags. The result is a single paragraph with the markup itself, so deep
  // nesting must not exhaust the stack.
  const html = `${'<b><p>'.repeat(20_000)}fim`;
  expect(paragraphs(html)).toEqual([html]);
});

test('opens web addresses, and nothing else', () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  onTestFinished(() => open.mockRestore());
  render(<HtmlText html='<a href="https://example.com/a">Regras</a> <a href="javascript:alert(1)">Golpe</a>' />);
  // The second anchor keeps its words but isn't a link. It is clicked as well, to show that
  // nothing opens.
  expect(screen.getAllByRole('link').map(({ textContent }) => textContent)).toEqual(['Regras']);
  fireEvent.click(screen.getByText('Golpe'));
  fireEvent.click(screen.getByText('Regras'));
  expect(open.mock.calls.map(([address]) => address)).toEqual(['https://example.com/a']);
});

test("styles the text's own tags, whose looks go down to the words in them", () => {
  render(
    <HtmlText
      html="<titulo>Ganhe <premio>R$ 20</premio></titulo>"
      tagStyles={{ titulo: { fontSize: 25, marginTop: 7 }, premio: { fontSize: 50 } }}
    />,
  );
  // "Ganhe" takes its size from `titulo`, while the inner tag's own size wins over the inherited
  // one.
  expect(getComputedStyle(screen.getByText('Ganhe')).fontSize).toBe('25px');
  expect(getComputedStyle(screen.getByText('R$ 20')).fontSize).toBe('50px');
});
