import { getText } from '@/core/getText';
import { months } from '@/utils/months';

const accessible: Readonly<Record<string, string>> = { KG: 'Quilogramas', '.': 'ponto', '-': 'traço' };

const asText = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** Returns how a screen reader should say a symbol. */
export const getAccessibleText = (symbol: unknown) => accessible[asText(symbol)] ?? asText(symbol);

/** Replaces the given symbols by words for a screen reader: "123.456" becomes "123ponto456". */
export const getAccessibleWordsText = (text: unknown, symbols: string | readonly string[]) =>
  [symbols]
    .flat()
    .reduce<string>((spoken, symbol) => spoken.replaceAll(symbol, () => getAccessibleText(symbol)), asText(text));

/** "05/03/2024" becomes "5 de Março de 2024"; the year may be missing. */
export function getAccessibleDate(date: string) {
  const [day, month, year] = date.split('/');
  const params = { day: Number(day), month: months[Number(month) - 1], year };
  if (!params.month) return date;
  return getText(year ? 'common:accessible:date-year' : 'common:accessible:date', params);
}
