import type { Texts } from '../../Texts';

export const homeOldTexts: Texts = {
  'common:blog': 'Blog do Ruvena',
  'discount-banner:title': 'Já organizamos tudo!',
  'fidelity:home:order-tracking': 'Acompanhar Pedido',
  'home-buttons:blog': 'Blog do\nRuvena',
  'home-buttons:chat': 'Chat do\nRuvena',
  'home:buttons:getninja:title': 'Ruvena Simplifica',
  'promotions:title': 'Folheto Digital',
};
