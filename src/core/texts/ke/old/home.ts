import type { Texts } from '../../Texts';

export const homeOldTexts = {
  'discount-banner:title': 'TUDO PRONTO!',
  'fidelity:home:order-tracking': 'Acompanhar carrinho',
  'home-buttons:blog': 'Folheteria\nDigital',
  'home-buttons:chat': 'Chat',
  'home:buttons:express-cashier:title': 'River Azar Odiri',
  'home:buttons:getninja:title': 'Kelmar Facilita',
  'promotions:title': 'Revista Digital',
  'accessibility:chat': 'ícone de chat kelmar',
  'fidelity:latest-news:header:subtitle': 'NOVIDADES DO KELMAR',
  'fidelity:latest-news-screen:header:subtitle': 'Novidades do Kelmar',
  'home-fidelity:tutorial:part-1':
    'O APP do Clube Kelmar está diferente! Vamos juntos ver como ficou? Aqui estão os nossos destaques!',
} satisfies Texts;
