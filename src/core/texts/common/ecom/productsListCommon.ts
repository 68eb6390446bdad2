/*
 * Holds the message for a category with no products in the chosen delivery mode.
 */
import type { Texts } from '../../Texts';

export const productsListCommon = {
  'products-list:product-list-empty:description':
    'No momento os produtos dessa categoria não estão disponíveis para esse modo de entrega. Você pode alterar, mas fique atento a disponibilidade dos produtos já adicionados ao seu carrinho.',
} satisfies Texts;
