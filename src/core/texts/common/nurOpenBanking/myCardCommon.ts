/*
 * Supplies the card details wording: dates, limits, a load error, and opposite labels for hiding
 * or showing the card number.
 */
import type { Texts } from '../../Texts';

export const myCardCommon = {
  'my-card:best-purchase-day': 'Melhor dia de compra',
  'my-card:due-day': 'Vencimento da fatura',
  'my-card:my-limit': 'Meu limite',
  'my-card:total-limit': 'Total',
  'my-card:amount-spent-limit': 'Limite utilizado',
  'my-card:available-limit': 'Disponível',
  'my-card:error': 'Desculpe, não conseguimos carregar as informações.',
  'my-card:hide-number': 'Ocultar o número do cartão',
  'my-card:show-number': 'Mostrar o número do cartão',
} satisfies Texts;
