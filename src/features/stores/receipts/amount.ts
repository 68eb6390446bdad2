/** Formats 1234.5 as "1234,50"; "" for an unknown amount. */
export const amount = (reais?: number | null) => (typeof reais === 'number' ? reais.toFixed(2).replace('.', ',') : '');
