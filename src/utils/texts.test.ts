import { hasAccents, removeAccents } from './accents';
import { getAccessibleDate, getAccessibleText, getAccessibleWordsText } from './accessibleText';
import { getPhonePrefixAndNumber, normalizePhone } from './phones';
import {
  containsIgnoreCase,
  formatSlug,
  normalizeHtmlText,
  removeEmojiFromText,
  textCapitalize,
  toKebabCase,
} from './texts';

test('accents', () => {
  const plain = { Ção: 'Cao', Straße: 'Straße', ẤЃḉ: 'AГc', ÆǽŒĳÞð: 'AEaeOEijTHd', ŁŉſƒŦı: 'LnsfTi', ŋẠ: 'ŋẠ' };
  expect(Object.fromEntries(Object.keys(plain).map((text) => [text, removeAccents(text)]))).toEqual(plain);
  // Letters whose accent is a combining character; the second accent of "Č̣" stays.
  expect(removeAccents('K\u0306X\u0301Ɛ\u0327\u010C\u0323')).toBe('KXEC\u0323');
  expect([hasAccents('abc'), hasAccents('abç'), hasAccents('x\u0301')]).toEqual([false, true, true]);

  const letters = Array.from({ length: 0x2000 }, (_, code) => String.fromCharCode(code)).filter(hasAccents);
  expect(letters).toHaveLength(399 - 69 - 6);
  expect(letters.map(removeAccents).filter((letter) => !/^[A-Za-zГКгк]{1,2}$/.test(letter))).toEqual([]);
});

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
  expect([normalizeHtmlText('a<b>c</b>'), normalizeHtmlText('x<y'), normalizeHtmlText('a<br\n/>b', '$&')]).toEqual([
    'ac',
    'x',
    'a$&b',
  ]);
  expect(removeEmojiFromText('Oi 👩‍👩‍👧🏽, 1️⃣ 🇧🇷❤️2 © 10% #')).toBe('Oi ,  2 © 10% #');
  expect([removeEmojiFromText(''), removeEmojiFromText()]).toEqual([null, null]);
});

test('phones', () => {
  expect(getPhonePrefixAndNumber(' 11 9 8765-4321 ')).toEqual({ phonePrefix: '11', phone: '987654321' });
  expect(normalizePhone('(11) 98765-4321')).toMatchObject({
    id: 0,
    prefix: '11',
    phoneNumber: '987654321',
    type: 'cell',
  });
});

test('texts for screen readers', () => {
  expect(getAccessibleWordsText('123.456.789-09', ['.', '-'])).toBe('123ponto456ponto789traço09');
  expect([getAccessibleText('KG'), getAccessibleText(2), getAccessibleText(null)]).toEqual(['Quilogramas', '2', '']);
  expect(['1/12', '05/03/2024', 'em breve'].map(getAccessibleDate)).toEqual([
    '1 de Dezembro',
    '5 de Março de 2024',
    'em breve',
  ]);
});
