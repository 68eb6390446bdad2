/*
 * Supplies the wording for the digital wallet: cashback balance, transaction lists, voucher
 * redemption and partner prizes. Transaction titles vary with the kind and state of the entry.
 * Redemption texts split by outcome into success, pending and failure, and some are fragments to
 * be joined around an amount.
 */
import type { Texts } from '../../Texts';

/**
 * The success and pending voucher messages are built from 'modal-text-1', the amount, and a
 * closing fragment: 'O seu vale compra de ' + 'R$ 10,00' + ' foi resgatado com sucesso…'. The
 * spaces at the joins are part of the strings, and trimming them would run the words into the
 * amount. The failure text is a whole sentence and needs no amount. The cancelled title wraps
 * another title, so 'Resgate' becomes 'Resgate, cancelado'.
 */
export const walletCommon = {
  'wallet:cashback:title': 'Cashback',
  'wallet:screen-title': 'Carteira Digital',
  'wallet:cashback-statement:screen-title': 'Extrato Carteira Digital',
  'wallet:cashback:available-balance': 'Saldo disponível: ',
  'wallet:cashback:redeem-button': 'Resgatar vale compra',
  'wallet:cashback:last-transactions': 'Últimas transações',
  'wallet:cashback:more-transactions': 'Ver todas',
  'wallet:cashback:last-releases': 'Últimos Lançamentos',
  'wallet:cashback:future-releases': 'Lançamentos Futuros',
  'wallet:cashback:transaction-title:cashback': 'Cashback',
  'wallet:cashback:transaction-title:pending-cashback': 'Cashback pendente',
  'wallet:cashback:transaction-title:redeem': 'Resgate',
  'wallet:cashback:transaction-title:reversal': 'Estorno',
  'wallet:cashback:transaction-title:cancelled': '{{title}}, cancelado',
  'wallet:cashback:transaction-title:pending-redeem': 'Resgate pendente',
  'wallet:cashback:transaction-title:expired': 'Cashback expirado',
  'wallet:cashback:transaction-title:to-expire': 'Cashback à expirar',
  'wallet:cashback:voucher-redeem:value-selector-title': 'Resgatar vale compra',
  'wallet:cashback:voucher-redeem:how-much': 'Qual valor você gostaria de resgatar?',
  'wallet:cashback:voucher-redeem:available-amount': 'Disponível: {{amount}}',
  'wallet:cashback:voucher-redeem:success-title': 'Vale compra resgatado',
  'wallet:cashback:voucher-redeem:failed-title': 'Falha no resgate de vale compra',
  'wallet:cashback:voucher-redeem:pending-title': 'Processando vale compra',
  'wallet:cashback:voucher-redeem:modal-text-1': 'O seu vale compra de ',
  'wallet:cashback:voucher-redeem:success-text-2':
    ' foi resgatado com sucesso e estará disponível na sua próxima compra',
  'wallet:cashback:voucher-redeem:pending-text-1':
    ' está sendo processado e em breve estará disponível em sua carteira digital',
  'wallet:cashback:voucher-redeem:failed-text':
    'Não foi possível concluir o resgate do seu vale compra no momento, por favor tente novamente zure tarde',
  'wallet:no-prizes': 'Você não possui nenhum prêmio',
  'wallet:partners-prizes': 'Prêmios de parceiros',
  'wallet:prize-list:unexpected-error': 'Não foi possível buscar seus prêmios no momento. Por favor, tente novamente.',
} satisfies Texts;
