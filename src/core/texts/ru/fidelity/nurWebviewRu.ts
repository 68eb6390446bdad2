import type { Texts } from '../../Texts';

export const nurWebviewRu = {
  'drawer-menu:menu-items:nur': 'Peça já seu cartão Ruvena',
  'nur-card:name': 'Ruvena',
  'nur-card:name:variant': 'Cartão Ruvena {{name}}',
  'nur-card:pre-approved:discount:value': '+20% OFF ',
  'nur-card:pre-approved:discount:text':
    'em vinhos, cervejas especiais, queijos e em todos os produtos Lumbra, Vornel e Selvo.',
  'nur-card:pre-approved:discount:extra:limit-conditions': 'Confira os limites e condições*',
  'nur-card:pre-approved:benefits:text-spotlight': 'Benefícios {{brand}}',
  'nur-card:pre-approved:scoring-program:text-spotlight': 'R$ 1 em compras = 1 ponto ',
  'nur-card:pre-approved:scoring-program:text':
    '= 1 ponto (Tudo Azul) ou {{miles}} pontos (Smiles / LATAM Pass) ou R$ 0,025 de ',
  'nur-card:pre-approved:scoring-program:text-second-part': 'no Ruvena.',
  'nur-pre-approved:form:success:voucher:benefits:discount': 'Ative os descontos do cartão no Red Eruvidad.',
  'nur-pre-approved:form:success:voucher:button': 'Ativar os descontos',
  'nur-card:pre-approved:freight:text': 'Frete Grátis acima de R$ 149',
} satisfies Texts;
