import type { Texts } from '../../Texts';

export const pdpRu = {
  'delivery-section:table-footnote':
    'O valor do frete para os produtos do Ruvena é aplicado para a sua compra inteira.',
} satisfies Texts;
