import type { Texts } from '../../Texts';

export const ordersOldTexts: Texts = {
  'accessibility:search-button': 'Pesquisar',
  'accessibility:search-cancel-button': 'Cancelar pesquisa',
  'common:freight': 'Frete',
  'common:need-help': 'Preciso de ajuda',
  'common:ok-got-it': 'Ok, entendi',
  'common:order': 'Pedido',
  'common:orders': 'Pedidos',
  'common:saved': 'Economizei',
  'common:shipping': 'Envio',
  'common:show-details-button': 'Ver Detalhes',
  'common:subtotal': 'Subtotal',
  'common:total': 'Total',
  'productslistscreen:bought:clear-filters': 'Voltar para lista de pedidos',
  'productslistscreen:bought:noproducts:no-order-found': 'Não há envios com o',
  'productslistscreen:bought:noproducts:we-are-sorry': 'Sentimos muito',
  'productslistscreen:bought:noproducts:with-typed-id': 'número digitado.',
};
