/*
 * Supplies the wording for the saved cards screens and for the form that adds a card. The form's
 * alerts combine a shared greeting and confirm button with a message chosen by the reason for
 * refusal.
 */
import type { Texts } from '../../Texts';

/**
 * The alert title ends in a comma after {{name}}, giving 'Olá Ana,' for the name Ana, and the
 * reason follows as a full sentence. Keep the reasons apart: one rejects the card for this
 * purchase, while the incompatible one rejects its combination with a payment method picked
 * earlier. 'Salvar cartão' sits under two keys, the screen title and the save prompt, so the two
 * can change separately.
 */
export const myCardsCommon = {
  'my-cards:my-cards-screen:title': 'Meus cartões',
  'my-cards:cards-list-header': 'Adicione ou exclua seus cartões',
  'my-cards:none': 'Salve um cartão e pague suas próximas compras em poucos toques.',
  'my-cards:add-card': '+ ADICIONAR CARTÃO',
  'my-cards:card-details:title': 'Detalhes do Cartão',
  'credit-card-form-screen:screen-title:add-card-to-safe': 'Salvar cartão',
  'credit-card-form-screen:placeholder:number': 'Digite o número do cartão',
  'credit-card-form-screen:placeholder:expiry': 'Digite a data de expiração',
  'credit-card-form-screen:placeholder:cvc': 'Digite o código de segurança',
  'credit-card-form-screen:error-informative-alert:title': 'Olá {{name}},',
  'credit-card-form-screen:error-informative-alert:card-not-supported':
    'Atualmente não aceitamos este cartão, por favor, selecione outro.',
  'credit-card-form-screen:error-informative-alert:invalid-card-for-selected-payment-method':
    'Dados informados inválidos para a forma de pagamento selecionada.',
  'credit-card-form-screen:error-informative-alert:invalid-card-payment-option':
    'Esse cartão não pode ser usado para pagar por esta compra.',
  'credit-card-form-screen:error-informative-alert:incompatible-card-payment-option':
    'Esta forma de pagamento não pode ser utilizada com a escolhida anteriormente, tente outra forma.',
  'credit-card-form-screen:error-informative-alert:confirm': 'Ok, entendi.',
  'credit-card-form-screen:save-card-for-future-payments-alert:title': 'Salvar cartão',
  'credit-card-form-screen:save-card-for-future-payments-alert:text':
    'Gostaria de salvar esse cartão para compras futuras?',
} satisfies Texts;
