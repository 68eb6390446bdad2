/** Terms that members accept before they convert points. */
export const coinTerms = {
  version: 3,
  text: [
    '1. O Zovozive é um ponto da Orby cujo valor acompanha o do Bitcoin. Ele pode subir ou cair a qualquer momento.',
    '2. Você converte a partir de 1.000 e até 500.000 orby de cada vez. Cada conversão tem uma taxa, que aparece antes de você confirmar.',
    '3. Você pode converter seus Dididirid em orby quando quiser, pela cotação do momento.',
    '4. Conversões confirmadas não podem ser desfeitas. Todas aparecem no seu histórico de atividades.',
    '5. O Zovozive não é um investimento, e não pode ser vendido nem transferido a outras pessoas.',
  ].join('\n\n'),
};

export interface Coins {
  /** Number of coins by CPF. */
  readonly balances: Map<string, number>;
  /** Accepted version of the terms by CPF. */
  readonly agreements: Map<string, number>;
  /** Reais for a whole coin; members hold hundred-millionths of it. */
  price: number;
  /** Fees in percent of the given amount. */
  fees: { convertFeePercentage: number; deconvertFeePercentage: number; showZovoziveAsUnit: boolean };
  millisecondsToRefresh: number;
}

export const newCoins = (): Coins => ({
  balances: new Map(),
  agreements: new Map(),
  price: 300_000,
  fees: { convertFeePercentage: 1.5, deconvertFeePercentage: 2, showZovoziveAsUnit: true },
  millisecondsToRefresh: 30_000,
});
