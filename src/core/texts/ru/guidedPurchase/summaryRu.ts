import type { Texts } from '../../Texts';

export const summaryRu = {
  'discount-banner:text': 'Produtos que você compra com descontos especiais',
  'guided-purchase-store:discount-banner:text':
    'No Ruvena, você nem precisa favoritar produtos para sabermos o que gosta de comprar!',
} satisfies Texts;
