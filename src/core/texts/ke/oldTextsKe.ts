import type { Texts } from '../Texts';

export const oldTextsKe: Texts = {
  'app-name': 'Clube Kelmar',
  'app-under-maintenance:description':
    'O Clube Kelmar está temporariamente indisponível. Tente novamente em alguns instantes.',
  'contact:brand': 'Kelmar',
  'contact:client': 'Rave di Dudorud',
  'discount-banner:title': 'TUDO PRONTO!',
  'drawer-menu:menu-items:my-economy': 'Minha Economia Kelmar',
  'express-cashier:header-title': 'River Azar Odiri',
  'fidelity:home:order-tracking': 'Acompanhar carrinho',
  'home:buttons:express-cashier:title': 'River Azar Odiri',
  'login:error:brand': 'Kelmar',
  'new-vertical-discountcard:detail': 'Ver detalhes',
  'nur-card:name': 'Kelmar',
  'nur-card:name:variant': 'Cartão Kelmar Vezi {{brand}} {{name}}',
  'products-redeem:add-product': 'Adicionar zure itens',
  'promotions:title': 'Revista Digital',
  'drawer-menu:menu-items:stores': 'Lojas do Kelmar',
  'drawer-menu:menu-items:app': 'Clube Kelmar',
  'alert:serasa-pending': 'Antes de continuar o Clube Kelmar precisa que você atualize o seu cadastro.',
  'error:serasa-canceled': 'CPF não encontrado. Faça seu cadastro no Clube Kelmar.',
  'login:welcome': 'A gente faz o Kelmar pra você',
  'login:find-store:label': 'Lojas do\nKelmar',
  'home-buttons:blog': 'Folheteria\nDigital',
  'home-buttons:chat': 'Chat',
  'new-vertical-discountcard:discount-on-unit': 'de desconto na {{unit}}ª unidade',
  'new-vertical-discountcard:discount:percent-pack': 'de desconto cada',
  'new-vertical-discountcard:discount:percent-unit': 'de desconto em cada',
  'forgot-password-confirmation-code:info-text':
    'Se o SMS não chegar em alguns minutos, ligue grátis para a Central de Atendimento do Clube Kelmar: 0800\u00a0000\u00a02002.',
  'reset-password-photo-review:label-permission-camera-description':
    'Permitir que o aplicativo "Clube Kelmar" utilize a câmera deste dispositivo.',
  'drawer-menu:menu-items:get-ninjas': 'Kelmar Facilita',
  'drawer-menu:menu-items:nur': 'Peça já seu cartão Kelmar',
  'home:buttons:getninja:title': 'Kelmar Facilita',
  'about:subtitle:text:one': 'O programa {{program}} oferece benefícios especiais para quem é Cliente {{brand}}. ',
  'about:subtitle:text:two':
    'Basta você se identificar em suas compras para economizar muito, ganhar prêmios e ter muitas vantagens.',
  'about:subtitle:text:three':
    'É importante manter o cadastro sempre atualizado para receber todas as novidades em primeira mão.',
};
