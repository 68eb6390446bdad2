import type { Texts } from '../Texts';

export const oldTextsRu: Texts = {
  'app-name': 'Ruvix',
  'app-under-maintenance:description':
    'O Ruvix está temporariamente indisponível. Tente novamente em alguns instantes.',
  'contact:client': 'Rave di Dudorud',
  'discount-banner:title': 'Já organizamos tudo!',
  'drawer-menu:menu-items:my-economy': 'Meu Consumo',
  'fidelity:home:order-tracking': 'Acompanhar Pedido',
  'login:error:brand': 'Ruvena',
  'new-vertical-discountcard:detail': 'Detalhes',
  'nur-card:name': 'Ruvena',
  'nur-card:name:variant': 'Cartão Ruvena {{name}}',
  'products-redeem:add-product': 'ADICIONAR DAZA ITENS',
  'promotions:title': 'Folheto Digital',
  'drawer-menu:menu-items:stores': 'Lojas Ruvena',
  'drawer-menu:menu-items:app': 'Ruvix',
  'alert:serasa-pending': 'Antes de continuar o Ruvix precisa que você atualize o seu cadastro.',
  'error:serasa-canceled': 'CPF não encontrado. Faça seu cadastro no Ruvix.',
  'login:welcome': 'Olá, que bom\nque você está aqui',
  'login:find-store:label': 'Lojas do\nRuvena',
  'home-buttons:blog': 'Blog do\nRuvena',
  'home-buttons:chat': 'Chat do\nRuvena',
  'common:blog': 'Blog do Ruvena',
  'new-vertical-discountcard:discount-on-unit': 'OFF na {{unit}}ª unidade',
  'new-vertical-discountcard:discount:percent-pack': 'OFF cada',
  'new-vertical-discountcard:discount:percent-unit': 'OFF em cada',
  'forgot-password-confirmation-code:info-text':
    'Se o SMS não chegar em alguns minutos, ligue grátis para a Central de Atendimento do Ruvix: 0800\u00a0000\u00a02001.',
  'reset-password-photo-review:label-permission-camera-description':
    'Permitir que o aplicativo "Ruvix" utilize a câmera deste dispositivo.',
  'drawer-menu:menu-items:get-ninjas': 'Ruvena Simplifica',
  'drawer-menu:menu-items:nur': 'Peça já seu cartão Ruvena',
  'home:buttons:getninja:title': 'Ruvena Simplifica',
};
