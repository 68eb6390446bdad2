/*
 * Pins the text helpers with tables of inputs and exact results, mostly edge cases: letters that
 * must stay, values that are no strings, empty texts and symbols that only resemble emojis.
 */
import { hasAccents, removeAccents } from './accents';
import {
  containsIgnoreCase,
  formatSlug,
  normalizeHtmlText,
  removeEmojiFromText,
  textCapitalize,
  toKebabCase,
} from './texts';

test('accents', () => {
  // Each key is an input and its value the expected result; "Straße" and "ŋẠ" must come back
  // unchanged.
  const plain = { Ção: 'Cao', Straße: 'Straße', ẤЃḉ: 'AГc', ÆǽŒĳÞð: 'AEaeOEijTHd', ŁŉſƒŦı: 'LnsfTi', ŋẠ: 'ŋẠ' };
  expect(Object.fromEntries(Object.keys(plain).map((text) => [text, removeAccents(text)]))).toEqual(plain);
  // Letters whose accent is a combining character; the second accent of "Č̣" stays.
  expect(removeAccents('K\u0306X\u0301Ɛ\u0327\u010C\u0323')).toBe('KXEC\u0323');
  expect([hasAccents('abc'), hasAccents('abç'), hasAccents('x\u0301')]).toEqual([false, true, true]);

  // Tries every UTF-16 code below 0x2000 and keeps those that `hasAccents` reports, so both
  // functions must agree on the same letters.
  const letters = Array.from({ length: 0x2000 }, (_, code) => String.fromCharCode(code)).filter(hasAccents);
  expect(letters).toHaveLength(399 - 69 - 6);
  // One letter may become two, as "Æ" becomes "AE". Filtering for the misfits makes a failure list
  // the letters themselves.
  expect(letters.map(removeAccents).filter((letter) => !/^[A-Za-zГКгк]{1,2}$/.test(letter))).toEqual([]);
});

// In "Frutas & Verduras" the dropped "&" leaves two spaces, which become one hyphen. "HTTPServer2"
// splits before the capital that starts "Server2". Numbers and null pass through untouched.
test.each([
  [formatSlug, '  Açaí  Orgânico!! ', 'acai-organico'],
  [formatSlug, 'Frutas & Verduras', 'frutas-verduras'],
  [formatSlug, 42, 42],
  [toKebabCase, 'myDiscountsTab', 'my-discounts-tab'],
  [toKebabCase, 'HTTPServer2', 'http-server2'],
  [toKebabCase, 'PIX - pagamento_aprovado', 'pix-pagamento-aprovado'],
  [toKebabCase, '', ''],
  [toKebabCase, null, null],
])('%o of "%s" is "%s"', (change, text, expected) => {
  expect(change(text)).toBe(expected);
});

test('capital letters', () => {
  expect(['SÃO JOSÉ DO RIO PRETO', 'de', 'a  b', 'élan', ''].map((text) => textCapitalize(text))).toEqual([
    'São José do Rio Preto',
    'de',
    'a  b',
    'Élan',
    '',
  ]);
  expect(containsIgnoreCase('Pão de Queijo', 'PÃO')).toBe(true);
});

test('markup and emojis go', () => {
  // "x<y" loses everything from the unclosed tag on. "$&" must appear literally, which holds
  // because the replacement is passed as a function; as a plain string it would insert the matched
  // tag.
  expect([normalizeHtmlText('a<b>c</b>'), normalizeHtmlText('x<y'), normalizeHtmlText('a<br\n/>b', '$&')]).toEqual([
    'ac',
    'x',
    'a$&b',
  ]);
  // Plain digits, "#" and a bare "©" count as emoji characters in Unicode, yet must stay; only the
  // keycap form of "1" goes.
  expect(removeEmojiFromText('Oi 👩‍👩‍👧🏽, 1️⃣ 🇧🇷❤️2 © 10% #')).toBe('Oi ,  2 © 10% #');
  expect([removeEmojiFromText(''), removeEmojiFromText()]).toEqual([null, null]);
});
