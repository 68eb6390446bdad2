import type { Texts } from '../../Texts';

export const homeOldTexts: Texts = {
  'discount-banner:title': 'TUDO PRONTO!',
  'fidelity:home:order-tracking': 'Acompanhar carrinho',
  'home-buttons:blog': 'Folheteria\nDigital',
  'home-buttons:chat': 'Chat',
  'home:buttons:express-cashier:title': 'River Azar Odiri',
  'home:buttons:getninja:title': 'Kelmar Facilita',
  'promotions:title': 'Revista Digital',
};
