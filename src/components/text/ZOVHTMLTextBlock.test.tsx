/*
 * Checks the reading of simple markup into blocks and the look of those blocks once rendered. The
 * table turns each parsed result into a compact string, so that one line shows both the blocks and
 * their runs. The last test renders real elements and reads the computed styles, for which the
 * theme is configured first.
 */
import { render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';
import { styleText } from '@/theme/createStyles';

import { parseRichText } from './parseRichText';
import { ZOVHTMLTextBlock } from './ZOVHTMLTextBlock';

beforeAll(configureTheme);

/** Formats blocks as `tag[run|run]`, with the tag of a run in front of it. */
const read = (text: string) =>
  parseRichText(text)
    .map(({ tag, runs }) => `${tag}[${runs.map((run) => (run.tag ? `${run.tag}:` : '') + run.text).join('|')}]`)
    .join(' ');

test.each([
  ['<p>Retire em <b>duas horas</b>, <a>veja</a></p>', 'p[Retire em |b:duas horas|, |a:veja]'],
  ['<li>Um</li>', 'li[Um]'],
  ['<br>', 'br[]'],
  ['<br/>', 'br[]'],
  ['<h1>Título</h1>', 'h1[Título]'],
  ['<b>Só negrito</b>', 'p[b:Só negrito]'],
  ['Sem marca &amp; com R&D', 'p[Sem marca & com R&D]'],
  ['<section>Outra <i>marca</i></section>', 'p[Outra marca]'],
  ['<ul><li>Um</li><li>Dois</li></ul>', 'li[Um] li[Dois]'],
  ['<p>Uma<br>linha</p>', 'p[Uma\nlinha]'],
  ['<div><br>Texto</div>', 'br[] p[Texto]'],
  ['Menos de 3 < 5 kg', 'p[Menos de 3 < 5 kg]'],
  ['Leve 3 <b', 'p[Leve 3 <b]'],
  ['<p>Olá<script>alert(1)</script><img src="x" onerror="alert(1)"></p>', 'p[Olá]'],
  ['<a href="javascript:alert(1)">Aqui</a>', 'p[Aqui]'],
  ['', ''],
])('%s is read as %s', (text, blocks) => {
  expect(read(text)).toBe(blocks);
});

test('a text that nests without end is shown as it came, at once', () => {
  // Far beyond the nesting limit of the parser, which then gives up and returns the 900,000
  // characters as one plain paragraph.
  const text = '<b>'.repeat(300_000);
  const start = performance.now();
  expect(read(text)).toBe(`p[${text}]`);
  expect(performance.now() - start).toBeLessThan(1000);
});

test('each run has the look of its tag, which the screen may replace whole', () => {
  render(
    <ZOVHTMLTextBlock
      elements={['<p>Oi <b>Ana</b></p>', '<li>Pão</li>', '<h1>Hoje</h1>']}
      style={{ b: { color: 'red' }, p: { fontSize: 11 } }}
      config={{ liDecorator: '•' }}
    />,
  );
  const look = (text: string) => getComputedStyle(screen.getByText(text));
  expect(look('Oi').fontSize).toBe('11px');
  // The given `b` replaces the default one whole: its bold family is gone, and the regular font of
  // the text component remains.
  expect(look('Ana').fontFamily).toContain(styleText('$primaryFontRegularV2Fonts'));
  expect(look('Hoje').fontSize).toBe('18px');
  // The decorator is a text of its own in front of the entry, so only the parent contains both.
  expect(screen.getByText('Pão').parentElement?.textContent).toBe('• Pão');
});
