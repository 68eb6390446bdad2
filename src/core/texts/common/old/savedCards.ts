import type { Texts } from '../../Texts';

export const savedCardsOldTexts = {
  'card:expiry:invalid': 'Data de validade inválida',
  'card:expiry:past': 'Este cartão está vencido',
  'common:card:expiration': 'Vencimento',
  'common:card:holder-name': 'Nome e sobrenome impresso no cartão',
  'common:card:number': 'Número do Cartão',
  'common:document': 'Documento',
  'common:expired-in': 'Expirado em {{expiry}}',
  'common:type': 'Tipo',
  'credit-card-form-screen:accessibility:previous-field': 'Campo anterior',
  'menu:my-cards:toastr:delete-error': 'Não foi possível apagar o cartão. Tente novamente zure tarde',
  'menu:my-cards:toastr:general-error': 'Não foi possível completar a sua operação',
  'menu:my-cards:toastr:save-error': 'Não foi possível salvar o cartão. Tente novamente zure tarde',
  'menu:my-cards:toastr:save-not-allowed-error': 'Não é permitido salvar esse tipo de cartão',
  'my-cards:accessibility:delete': 'Excluir cartão',
  'order-summary:card:subscription-discount': 'Assinante Vinorra ',
} satisfies Texts;
