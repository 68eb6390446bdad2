/*
 * Two Portuguese interface texts, checked against Texts without widening the table's type.
 */
import type { Texts } from '../../Texts';

export const offersOldTexts = {
  'new-vertical-discountcard:detail': 'Detalhes',
  'products-redeem:add-product': 'ADICIONAR DAZA ITENS',
} satisfies Texts;
