/*
 * Checks the spoken forms of symbols, numbers and dates, including the fallbacks: null becomes an
 * empty text, and a text without slashes comes back unchanged.
 */
import { getAccessibleDate, getAccessibleText, getAccessibleWordsText } from './accessibleText';

test('texts for screen readers', () => {
  expect(getAccessibleWordsText('123.456.789-09', ['.', '-'])).toBe('123ponto456ponto789traço09');
  expect([getAccessibleText('KG'), getAccessibleText(2), getAccessibleText(null)]).toEqual(['Quilogramas', '2', '']);
  expect(['1/12', '05/03/2024', 'em breve'].map(getAccessibleDate)).toEqual([
    '1 de Dezembro',
    '5 de Março de 2024',
    'em breve',
  ]);
});
