/*
 * Supplies the wording for the card invoice: its status, transactions, amounts and payment by
 * barcode.
 */
import type { Texts } from '../../Texts';

/**
 * Amounts and dates go in already formatted, since the templates add no currency sign:
 * {{minValue}} as 'R$ 50,00' gives 'Pagamento mínimo: R$ 50,00'. 'clipboard:copy-success' lies
 * outside the 'invoice:' prefix and does not mention the invoice, so it suits any copied code.
 */
export const invoiceCommon = {
  'invoice:page-name': 'Minha Fatura',
  'invoice:payment:page-name': 'Código de barras',
  'invoice:due-day': 'Vencimento em {{date}}',
  'invoice:payment': 'Pagamento da fatura',
  'invoice:transactions': 'Lançamentos',
  'invoice:transactions:empty': 'Nenhum lançamento encontrado',
  'invoice:status:closed': 'Fatura fechada',
  'invoice:status:open': 'Fatura aberta',
  'invoice:payment:month': 'Fatura de {{month}}',
  'invoice:payment:total-value': 'Valor da fatura',
  'invoice:payment:partial-value': 'Valor parcial',
  'invoice:payment:pay': 'Pagar',
  'invoice:payment:min-value': 'Pagamento mínimo: {{minValue}}',
  'invoice:payment:instruction': 'Use o código de barra para realizar o pagamento.',
  'invoice:payment:copy-code': 'Copiar código da fatura',
  'invoice:payment:download-pdf': 'Baixar PDF da fatura',
  'clipboard:copy-success': 'Código copiado',
} satisfies Texts;
