import type { Texts } from '../../Texts';

export const storeHomeOldTexts = {
  'actionbuttonsection:bought': 'Já comprei',
  'actionbuttonsection:orders': 'Pedidos',
  'header:delivery:button': 'Trocar',
  'header:delivery:change-delivery': 'Você pode trocar o modo de entrega aqui',
  'store:home:searchbar': 'O que você busca?',
  'zovstoreheadersubtitle:filter': 'Filtrar',
} satisfies Texts;
