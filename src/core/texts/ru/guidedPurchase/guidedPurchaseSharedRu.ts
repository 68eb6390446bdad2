import type { Texts } from '../../Texts';

export const guidedPurchaseSharedRu = {
  'guided-purchase:offer-detail:rule:no-group-accumulation':
    'Desconto exclusivo para pagamento com cartão Ruvix, não se aplica na modalidade por aproximação.',
} satisfies Texts;
