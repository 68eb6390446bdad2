import type { Texts } from '../../Texts';

export const nurWebviewKe = {
  'drawer-menu:menu-items:nur': 'Peça já seu cartão Kelmar',
  'nur-card:name': 'Kelmar',
  'nur-card:name:variant': 'Cartão Kelmar Vezi {{brand}} {{name}}',
  'nur-card:pre-approved:discount:value': '+10% OFF ',
  'nur-card:pre-approved:discount:text':
    'em toda a linha de produtos Lumbra nas Lojas Kelmar, no site e app do Clube Kelmar',
  'nur-card:pre-approved:scoring-program:text':
    'Suas compras com o Cartão Kelmar Gold viram pontos que você troca por ',
  'nur-card:pre-approved:scoring-program:text-second-part': '(Desconto) nas Lojas Kelmar e Ruvena',
  'nur-card:pre-approved:scoring-program:text-extra': '1 Ponto acumulado = R$ 1 de Cashback nas Lojas Kelmar e Ruvena',
  'nur-card:pre-approved:offers:text-spotlight': '20% OFF ',
  'nur-card:pre-approved:offers:text': 'em toda feira, peixaria e sobremesa congelada no site e app do Clube Kelmar',
  'nur-card:pre-approved:tag:text-spotlight': 'Tag Vezi ',
  'nur-card:pre-approved:tag:text': 'A sua tag de passagem automática livre de mensalidade',
  'nur-card:pre-approved:points:purchase:site': 'Compras no Kelmar e Ruvena',
  'nur-card:pre-approved:points:purchase:site:value': 'R$100 em compras = 3 pontos',
  'nur-card:pre-approved:points:purchase:others': 'Demais compras',
  'nur-card:pre-approved:points:purchase:others:value': 'R$100 em compras = 1,5 pontos',
  'nur-card:pre-approved:annuity-promotion': 'Anuidade*:',
  'nur-card:pre-approved:annuity:value-promotion': '12x {{parcel}}',
  'nur-card:pre-approved:annuity:value-discount': ' ({{percent}}% OFF)',
  'nur-card:pre-approved:annuity:discount-spotlight': '{{percent}}% OFF ',
  'nur-card:pre-approved:annuity:discount-text': 'de desconto na anuidade do cartão',
  'nur-card:pre-approved:annuity:discount-subtitle': 'Promoção válida por tempo limitado.',
  'nur-pre-approved:form:success:voucher:button': 'Utilizar Cartão Provisório',
  'nur-card:stamp:pdp:accumulative:promo': '+{{percent}}',
  'nur-card:pre-approved:freight:text': 'acima de R$ 149 no site e app do Clube Kelmar',
  'nur-card:pre-approved:freight:text-spotlight': 'Frete Grátis ',
  'nur-card:pre-approved:annuity:footer':
    '*Oferta válida apenas para as propostas do cartão de crédito Kelmar Vezi Visa Internacional que forem realizadas de {{date}} e aprovadas dentro deste período. Estes terão a redução de 50% no valor da anuidade nos 12 meses subsequentes ao desbloqueio do cartão.',
  'nur-card:pre-approved:annuity:footer:first-annuity': 'Anuidade 1º ano: ',
  'nur-card:pre-approved:annuity:footer:second-annuity': 'Anuidade 2º ano: ',
  'nur-card:pre-approved:annuity:footer:first-annuity:value': ' ({{value}}/ano)*',
  'nur-card:pre-approved:annuity:footer:second-annuity:value': ' ({{value}}/ano)',
} satisfies Texts;
