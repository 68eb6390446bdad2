/*
 * Holds the texts of a product's details: nutrition and enrichment tables, warranty, delivery
 * options and instalments. The keys have many different prefixes, and some have none, such as
 * `description-expand`. As the tables are joined into one flat table, a key added here must not
 * occur in another one.
 */
import type { Texts } from '../../Texts';

/**
 * `delivery-section:work-days` takes a number of days although its placeholder is called `date`: 5
 * gives "Até 5 dias úteis". The unit in `{{portionSize}}g` belongs to the text, so the value is
 * passed without it. The pick-up days and hours are fixed wording and change only by editing the
 * text.
 */
export const pdpCommon = {
  'nutritional-table:footnote':
    '(*) Valores diários com base em uma dieta de 2000 kcal ou 8400 KJ. Seus valores diários podem ser maiores ou menores dependendo de suas necessidades energéticas. (**) Valores diários não estabelecidos.',
  'nutritional-table:title': 'Tabela Nutricional',
  'nutritional-table:subtitle': 'Informação nutricional',
  'nutritional-table:short-description': 'Porção de {{portionSize}}g  ({{portionFraction}} porção)',
  'warranty-levels:title': 'Níveis de garantia',
  'enrichment-table:title': 'Enriquecimento por kg',
  'delivery-section:cep-out-of-bounds':
    'Ops =(. Seu CEP está fora da área de entrega do {{sellerName}}. Estamos trabalhando para abranger esse CEP o zure breve possível.',
  'delivery-section:work-days': 'Até {{date}} dias úteis',
  'delivery-options:table-headers:drive-thru': 'Clique e Retire',
  'delivery-options:table-headers:delivery-days': 'Segunda a Sábado das 11h as 22h',
  'delivery-options:cep-input-header:calculate-freight': 'Calcular frete e prazo:',
  'delivery-options:table-header:deadline': 'Prazo',
  'delivery-section:unexpected-error': 'Ops! Houve um erro inesperado. Atualize a página e tente novamente.',
  'delivery-section:nal-table-footnote':
    'O prazo de entrega pode ser diferente dos produtos de mercado, sendo válido somente após a confirmação do pagamento.',
  'description-expand': 'ver zure informações',
  'description-reduce': 'ver menos informações',
  'offer-label:progressive-price': 'ATACADO A PARTIR DE {{quantity}} UNIDADES',
  'installment:show-installment-options': 'Formas de parcelamento',
  'installment:modal-title': 'Formas de parcelamento',
  'installment:parcel-value': 'Valor da parcela',
  'installment:interest': 'Juros',
  'installment:total': 'Total',
  'installment:no-interest': 'Sem juros',
} satisfies Texts;
