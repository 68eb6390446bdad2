import type { CategoryData } from './row.ts';

/** The bag sold at the till. */
export const BAG_ID = 324_495;

/** Products sold in stores only. Every shelf except the bags is a part of the coffee counter's menu. */
export const inStore: CategoryData = {
  id: 90,
  name: 'Só na loja',
  picture: 'cappuccino',
  shelves: {
    'Bebidas quentes': {
      about: 'Feito na hora, na área do café da loja.',
      products: {
        9401: ['Café Expresso', '', '50ml', 6.9, 'cafe-expresso'],
        9402: ['Cappuccino Cremoso', '', '240ml', 12.9, 'cappuccino'],
        9403: ['Café com Leite', '', '300ml', 9.9, 'cafe-com-leite'],
        9404: ['Chocolate Quente', '', '240ml', 13.9, 'chocolate-quente'],
      },
    },
    'COMBOS ILLY': {
      about: 'Uma bebida e algo para acompanhar, por menos.',
      products: {
        9411: ['Combo Cappuccino e Pão de Queijo', '', '1 un', 16.9, 'combo-cappuccino-e-pao-de-queijo'],
        9412: ['Combo Café com Leite e Croissant', '', '1 un', 18.9, 'combo-cafe-e-croissant'],
      },
    },
    Salgados: {
      about: 'Saiu do forno há pouco.',
      products: {
        9421: ['Pão de Queijo', '', '100g', 7.9, 'pao-de-queijo'],
        9422: ['Croissant', '', '80g', 9.9, 'croissant'],
        9423: ['Coxinha de Frango', '', '120g', 8.9, 'coxinha'],
      },
    },
    Sacolas: {
      about: 'Feita de cana-de-açúcar, aguenta 10 kg.',
      products: { [BAG_ID]: ['Sacola Descartável', '', '1 un', 0.08, 'sacola'] },
    },
  },
};
