/** "1234,50"; nothing for an amount that is not known. */
export const amount = (reais?: number | null) => (typeof reais === 'number' ? reais.toFixed(2).replace('.', ',') : '');
