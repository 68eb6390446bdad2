import type { Texts } from '../../Texts';

export const summaryRu: Texts = {
  'guided-purchase-store:discount-banner:text':
    'No Ruvena, você nem precisa favoritar produtos para sabermos o que gosta de comprar!',
};
