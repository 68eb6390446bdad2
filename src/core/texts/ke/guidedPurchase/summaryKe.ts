import type { Texts } from '../../Texts';

export const summaryKe = {
  'discount-banner:text': 'Já organizamos o que você compra com descontos',
  'guided-purchase-store:discount-banner:text':
    'No Clube Kelmar, você não precisa favoritar produtos para sabermos o que gosta de comprar!',
} satisfies Texts;
