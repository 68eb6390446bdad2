/*
 * Pins down how `getText` finds a text, fills its placeholders and falls back to the string it was
 * given, both at run time and in its types. The last table covers the conversion of "U+" codes,
 * which `getText` applies before it inserts parameters.
 */
import { IS_RU } from '@/environments/brand';

import { getText, type KeyOrText } from './getText';
import { normalizeTextEmojis } from './normalizeTextEmojis';

test('returns the text of a key, and any other string unchanged', () => {
  expect(getText('sentry:profiler-prefix:description')).toBe('Loading: ');
  expect(getText('Olá, Ana')).toBe('Olá, Ana');
  expect([getText(42), getText(), getText(null), getText({})]).toEqual(['42', '', '', '']);
  // Names inherited from Object.prototype must not be found in the table.
  expect(getText('toString')).toBe('toString');
});

test('accepts plain texts but no unknown keys at compile time', () => {
  expectTypeOf<'cart:fre'>().not.toExtend<KeyOrText<'cart:fre'>>();
  expectTypeOf<'Total: 3'>().toExtend<KeyOrText<'Total: 3'>>();
});

test("uses the brand's texts", () => {
  expect(getText('common:simple-brand')).toBe(IS_RU ? 'Ruvena' : 'Kelmar');
});

test('replaces the first placeholder of each parameter literally', () => {
  // "$&" would insert the matched placeholder if the text were filled in with String.replace.
  expect(getText('Por {{price}}', { price: 'R$ 1$&,00' })).toBe('Por R$ 1$&,00');
  expect(getText('{{a}} e {{a}}', { a: 1.5 })).toBe('1.5 e {{a}}');
  expect(getText('{{discount}}%', {})).toBe('{{discount}}%');
  expect(getText('{{discount}}%', { discount: undefined })).toBe('%');
  // Parameters are filled in one after the other, so a placeholder inside an earlier value is
  // replaced too.
  expect(getText('{{a}}!', { a: '{{b}}', b: 'U+1F389' })).toBe('U+1F389!');
});

test.each([
  ['Oba U+1F389', 'Oba 🎉'],
  ['U+1F389U+1F60', '🎉\u{1F60}'],
  ['U+1F60 U+1F600!', '\u{1F60} 😀'],
  ['U+D83DU+DE00', '😀'],
  ['U+ U+xyz U+110000', 'U+ U+xyz U+110000'],
  ['1.5 U+41. 1.5', '1.5 A 1.5'],
])('code points: %s', (text, wanted) => {
  expect(normalizeTextEmojis(text)).toBe(wanted);
});
