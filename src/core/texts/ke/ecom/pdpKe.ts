import type { Texts } from '../../Texts';

export const pdpKe = {
  'delivery-section:table-footnote':
    'O valor do frete para os produtos do Kelmar é aplicado para a sua compra inteira.',
} satisfies Texts;
