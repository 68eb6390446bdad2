/*
 * Checks that the summary skips the partner and null values but keeps a value of 0, and that
 * missing options give an empty string.
 */
import { variantSummary } from './variantSummary';

const partner = { optionName: 'Navegue por parceiros', optionValue: 'Ruvena' };
const size = { optionName: 'Tamanho', optionValue: 'M' };

test.each([
  [undefined, ''],
  [[partner], ''],
  [
    [partner, size, { optionName: 'Cor', optionValue: null }, { optionName: 'Ano', optionValue: 0 }],
    'Tamanho: M, Ano: 0',
  ],
])('%j reads "%s"', (options, text) => expect(variantSummary(options)).toBe(text));
