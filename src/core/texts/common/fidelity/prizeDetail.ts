/*
 * Supplies the wording for a prize's detail screen, covering redemption, its cost in stars, and
 * cancellation. Cancellation texts run from the reason prompt through confirmation to a success or
 * failure message. Placeholders in double braces stay unfilled here, so the code that displays a
 * text has to provide values under the same names.
 */
import type { Texts } from '../../Texts';

/**
 * Plurals are handled in two ways. The cost and balance texts take a {{plurify}} suffix: amount 3
 * with 's' gives '3 estrelas', and amount 1 needs no suffix. The payment method texts use separate
 * 'star' and 'stars' keys, so the caller picks the key. Cancellation success also has two
 * descriptions: one says the stars were returned, the 'lost-stars' one leaves that out. Labels
 * such as 'Você utilizará: ' end in a space because a value follows them.
 */
export const prizeDetail = {
  'prize-detail:prize-cancelation:title': 'Cancelamento',
  'prize-detail:prize-cancelation:text': 'Por favor, indique o motivo:',
  'prize-detail:prize-cancelation:radio-confirmation': 'Você confirma o cancelamento do prêmio?',
  'prize-detail:prize-activation-confirmation-title': 'Confirmação de resgate',
  'prize-detail:prize-cancelation-success-description':
    'Seu prêmio foi cancelado e você recebeu sua(s) estrela(s) de volta no catálogo do Zuvi Vodidud.',
  'prize-detail:prize-cancelation-success-description-lost-stars': 'Seu prêmio foi cancelado com sucesso.',
  'prize-detail:prize-cancelation-success-title': 'Cancelamento confirmado',
  'prize-detail:prize-cancelation-failed-title': 'Falha no cancelamento',
  'prize-detail:prize-cancelation-failed-description':
    'O cancelamento não foi processado. Tente novamente ou entre em contato com a {{name}} - {{phone}}',
  'prize-detail:prize-cancelation-warning-button': 'ENTENDI',
  'prize-detail:prize-cancellation:alert:title': 'Cancelamento',
  'prize-detail:prize-activation:error:unmapped-error':
    'Não foi possível efetuar o resgate do seu prêmio. Por favor, tente novamente zure tarde.',
  'prize-detail:prize-redeem:cost:need-label': 'Necessário para resgate: ',
  'prize-detail:prize-redeem:cost:coins-amount': '{{amount}} estrela{{plurify}}',
  'prize-detail:prize-redeem:user-balance': 'Você tem: {{amount}} estrela{{plurify}}',
  'prize-detail:prize-redeem:payment-method:star': '{{amount}} estrela',
  'prize-detail:prize-redeem:payment-method:stars': '{{amount}} estrelas',
  'prize-detail:prize-redeem:prize-amount:choose-amount': 'Quantos prêmios deseja resgatar?',
  'prize-detail:prize-redeem:prize-amount:cost': 'Você utilizará: ',
  'prize-detail:prize-redeem:modal-title': 'Resgatar Prêmio',
  'prize-detail:prize-redeem:redeem-button': 'Resgatar',
  'prize-detail:prize-redeem:redeem-again-button': 'Resgatar novamente',
  'prize-detail:prize-redeem:data-confirmation': 'Confirme seus dados:',
  'prize-detail:prize-redeem:confirm-number': 'Qual é o seu número de celular? *',
  'prize-detail:prize-redeem:not-enough-stars': 'Saldo de estrelas insuficiente para resgate',
  'prize-detail:generated': 'Gerado em:',
} satisfies Texts;
