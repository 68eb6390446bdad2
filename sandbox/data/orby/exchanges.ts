/*
 * Maps the status of an exchanged prize to what a member sees, and supplies sample exchanges to
 * show. A status string is the key: `stateOf` turns it into a state, whose voucher, if there is
 * one, picks a label from `voucherTexts`. The helpers for cancellation and usage don't look at the
 * status, only at flags of the prize and the partner of the offer, so a caller that needs both has
 * to combine them. Texts are in Portuguese, and some contain HTML.
 */
import type { Offer, Partner, Prize } from './prizes.ts';

type VoucherState = 'AVLBL' | 'USED' | 'EXPR' | 'CANC';

interface State {
  /** Status text for display. */
  readonly text: string;
  /** Whether the prize can still be collected. */
  readonly isOpen?: true;
  /** Undefined if no voucher was issued. */
  readonly voucher?: VoucherState;
}

/** Statuses of an exchanged prize. */
export const states = {
  SUBMITTED: { text: 'Troca concluída', isOpen: true },
  PAYMENT_APPROVED: { text: 'Troca concluída', isOpen: true },
  SELLER_APPROVED: { text: 'Confirmado pelo parceiro', isOpen: true },
  DELIVERY_IN_PROGRESS: { text: 'Pronto para retirar', isOpen: true, voucher: 'AVLBL' },
  COMPLETED_SHIPMENT: { text: 'Retirado com sucesso', voucher: 'USED' },
  EXPIRED_VOUCHER: { text: 'Prazo expirado', voucher: 'EXPR' },
  CANCELLED_PAYMENT: { text: 'Pagamento não aprovado' },
  CANCELLED_ANTI_FRAUD: { text: 'Troca não autorizada' },
  CANCELLED_SUBORDER_MANUAL: { text: 'Troca cancelada' },
  CANCELLED_SUBORDER_SELLER: { text: 'Cancelado pelo parceiro' },
  CANCELLED_SELLER: { text: 'Cancelado pelo parceiro' },
  CANCELLED_SELLERC: { text: 'Cancelado pelo parceiro' },
  CANCELLED_SUBORDER_CLIENT: { text: 'Cancelado por você', voucher: 'CANC' },
} as const satisfies Record<string, State>;
/**
 * Derived from the keys of `states`, so a status added there is accepted here and in
 * `exchangeRows` without another edit.
 */
export type ExchangeStatus = keyof typeof states;
/**
 * Widens the literal entry to `State`. Without that, `isOpen` and `voucher` couldn't be read for
 * an arbitrary status, because `as const` leaves them out of the type of entries that don't set
 * them.
 */
export const stateOf = (status: ExchangeStatus): State => states[status];

/**
 * The full `Record` makes the compiler demand a label as soon as a voucher state is added.
 */
export const voucherTexts: Readonly<Record<VoucherState, string>> = {
  AVLBL: 'Disponível',
  USED: 'Utilizado',
  EXPR: 'Expirado',
  CANC: 'Cancelado',
};

/**
 * HTML by partner. A partner without an entry is valid: `cancellationOf` then returns null as its
 * rules.
 */
const rulesOfPartners: Partial<Record<Partner, string>> = {
  SL: '<p>A Saludra devolve seus orby em até <b>5 dias úteis</b> depois do cancelamento.</p>',
};

/** Whether members may cancel an exchange, and the partner's rules for it. */
export const cancellationOf = ({ needsPhone }: Prize, { partner }: Offer) => ({
  isCancellable: !needsPhone && partner !== 'FV',
  cancellationRules: rulesOfPartners[partner] ?? null,
});

/**
 * Returns `rules` as HTML, and `steps` as text with one step per line, which may also contain
 * inline tags. Both parts have to name the same place, so it is worked out once.
 */
export function usageOf({ needsPhone, isCollected }: Prize) {
  // Top-ups are handled first because nothing is picked up in a store; `isCollected` has no effect
  // on them.
  if (needsPhone) {
    return {
      rules: '<p>A recarga vale para celulares pré-pagos de todas as operadoras.</p>',
      steps: 'Confira o número informado na troca.\nAguarde o SMS da sua operadora.',
    };
  }
  // With `isCollected` the rules read "Válido por 30 dias, na loja escolhida."; otherwise they
  // name any store of the partner. The phrase has to fit into the middle of both sentences below.
  const place = isCollected ? 'na loja escolhida' : 'em qualquer loja do parceiro';
  return {
    rules:
      `<p>Válido por 30 dias, ${place}.</p>` +
      '<ul><li>O prêmio não pode ser trocado por dinheiro.</li><li>Apresente um documento com foto.</li></ul>',
    steps: `Vá até o balcão de atendimento ${place}.\n\nMostre o <b>código do item</b>.\nRetire o seu prêmio.`,
  };
}

/**
 * The prize is given by its name, spelled as in the shelves of prizes.ts. It is a plain string, so
 * the compiler won't notice if a prize is renamed there but not here.
 */
type Item = readonly [status: ExchangeStatus, prize: string];
/**
 * Age in days instead of a date, so the samples don't grow old. Each item has its own status: the
 * row for 8 days ago holds one prize that is ready for collection and one already collected.
 */
type Row = readonly [daysAgo: number, ...items: Item[]];

/** One customer's exchanges, newest first. They cover every status and more than one page of each tab. */
export const exchangeRows: readonly Row[] = [
  [0, ['SUBMITTED', 'Celular 128 GB'], ['PAYMENT_APPROVED', 'Caixa de bombons']],
  [
    2,
    ['DELIVERY_IN_PROGRESS', 'Fone de ouvido sem fio'],
    ['SELLER_APPROVED', 'Cafeteira expressa 15 bar'],
    ['CANCELLED_SUBORDER_SELLER', 'Relógio inteligente com monitor cardíaco'],
  ],
  [3, ['DELIVERY_IN_PROGRESS', 'Combo Burgara com batata']],
  [4, ['DELIVERY_IN_PROGRESS', 'Hidratante corporal']],
  [5, ['DELIVERY_IN_PROGRESS', 'Kit de escovas de dentes']],
  [6, ['SELLER_APPROVED', 'Ferro a vapor']],
  [8, ['DELIVERY_IN_PROGRESS', 'Azeite extravirgem 500 ml'], ['COMPLETED_SHIPMENT', 'Granola com uvas 1 kg']],
  [9, ['DELIVERY_IN_PROGRESS', 'Vale-compra']],
  [11, ['DELIVERY_IN_PROGRESS', 'Shampoo de aloe 400 ml']],
  [12, ['DELIVERY_IN_PROGRESS', 'Vinho tinto Malbec'], ['DELIVERY_IN_PROGRESS', 'Espumante brut']],
  [13, ['DELIVERY_IN_PROGRESS', 'Café em cápsulas, 50 unidades']],
  [15, ['DELIVERY_IN_PROGRESS', 'Fraldas, pacote com 60']],
  [16, ['COMPLETED_SHIPMENT', 'Recarga de celular R$ 20']],
  [19, ['CANCELLED_SUBORDER_CLIENT', 'Secador de cabelo']],
  [21, ['COMPLETED_SHIPMENT', 'Panetone de chocolate'], ['CANCELLED_SELLERC', 'Lâmpada inteligente']],
  [24, ['CANCELLED_PAYMENT', 'Smart TV 43 polegadas']],
  [27, ['CANCELLED_ANTI_FRAUD', 'Notebook 14 polegadas']],
  [33, ['CANCELLED_SUBORDER_MANUAL', 'Batedeira planetária']],
  [41, ['EXPIRED_VOUCHER', 'Pão de queijo congelado 1 kg']],
  [48, ['CANCELLED_SELLER', 'Aspirador vertical']],
  [55, ['COMPLETED_SHIPMENT', 'Ração para cães 10 kg'], ['COMPLETED_SHIPMENT', 'Tapetes higiênicos, 30 unidades']],
  [62, ['COMPLETED_SHIPMENT', 'Protetor solar FPS 50']],
  [70, ['COMPLETED_SHIPMENT', 'Sanduicheira antiaderente']],
  [84, ['EXPIRED_VOUCHER', 'Cerveja IPA, 12 latas']],
  [97, ['COMPLETED_SHIPMENT', 'Liquidificador 12 velocidades']],
];
