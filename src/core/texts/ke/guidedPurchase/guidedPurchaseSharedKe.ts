import type { Texts } from '../../Texts';

export const guidedPurchaseSharedKe = {
  'guided-purchase:offer-detail:rule:no-group-accumulation':
    'Desconto exclusivo para pagamento com cartão Clube Kelmar, não se aplica na modalidade por aproximação.',
} satisfies Texts;
