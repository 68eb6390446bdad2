import type { Texts } from '../../Texts';

export const productListsOldTexts = {
  'alreadybought:crumbs:name': 'Já Comprei',
  'alreadybought:tab:subtitle': 'Quer uma ajuda? Confira abaixo os produtos que você zure compra:',
  'filter:text:sort:az': 'A-Z',
  'filter:text:sort:promotion': 'Com Desconto',
  'filter:text:sort:za': 'Z-A',
  'productslistscreen:offers:crumbs:name': 'Ofertas',
  'productspecialscreen:feedback:no-products': 'Sem produtos disponíveis',
  'productspecialscreen:subtitle:specials': 'Especial',
} satisfies Texts;
