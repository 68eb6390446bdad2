import type { Texts } from '../../Texts';

export const homeOldTexts = {
  'common:blog': 'Blog do Ruvena',
  'discount-banner:title': 'Já organizamos tudo!',
  'fidelity:home:order-tracking': 'Acompanhar Pedido',
  'home-buttons:blog': 'Blog do\nRuvena',
  'home-buttons:chat': 'Chat do\nRuvena',
  'home:buttons:getninja:title': 'Ruvena Simplifica',
  'promotions:title': 'Folheto Digital',
  'accessibility:chat': 'ícone de chat ruvena',
  'fidelity:latest-news:header:subtitle': 'NOVIDADES DO RUVENA',
  'fidelity:latest-news-screen:header:subtitle': 'Novidades do Ruvena',
  'home-fidelity:tutorial:part-1': 'O App do Ruvena está de cara nova!\nAqui você vai ver os nossos destaques.',
} satisfies Texts;
