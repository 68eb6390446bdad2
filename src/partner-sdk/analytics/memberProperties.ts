/** Analytics names of a member's status. */
export const statusLabels: Readonly<Partial<Record<string, string>>> = {
  ORA_MEM_STATUS_ACTIVE: 'ativo',
  ORA_MEM_STATUS_CANCEL: 'cancelado',
  CUSTOM_MEM_STATUS_PRECADASTRO: 'pre-cadastro',
  CUSTOM_MEM_STATUS_PREFATURADO: 'pre-cadastro-faturado',
  ORA_MEM_STATUS_MERGED: 'mesclado',
  ORA_MEM_STATUS_POT_FRAUD: 'fraudulento-em-potencial',
  ORA_MEM_STATUS_DORMAT: 'ocioso',
  ORA_MEM_STATUS_INACTIVE: 'inativo',
  CUSTOM_MEM_STATUS_NAOELEGIVEL: 'fora-da-whitelist',
  CUSTOM_ERROR: 'nao-foi-possível-consultar-o-status.',
};

/**
 * Inclusive upper limits in ascending order. The order matters because the first row that fits
 * wins, and the Infinity row catches whatever exceeds 10,000.
 */
const bands = [
  [250, 'ate_250'],
  [500, '251_a_500'],
  [1000, '501_a_1000'],
  [2500, '1001_a_2500'],
  [5000, '2501_a_5000'],
  [10_000, '5001_a_10000'],
  [Infinity, 'acima_10001'],
] as const;

/**
 * 250 gives "ate_250", while 251 fails the first row and gives "251_a_500". NaN fails all
 * comparisons and gives undefined.
 */
export const pointsBand = (points: number) => bands.find(([most]) => points <= most)?.[1];
