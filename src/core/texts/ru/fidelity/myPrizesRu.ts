import type { Texts } from '../../Texts';

export const myPrizesRu = {
  'my-prizes:shopping-card:pay-credit-card': 'PAGUE COM CARTÃO RUVENA',
  'brand-mission-preview:title': 'Missões do Ruvena',
  'brand-mission-preview:mission-name-2': ' em compras no Ruvena',
  'my-prizes:orby-tutorial:title': 'Temos novidade para você Ruvix.',
  'prizes-missions:title': 'Missões Sugeridas Especialmente para você Cliente Ruvena.',
  'prize-challenge-card:label:default-2': ' no Ruvena e ganhe ',
  'prize-challenge-card:label:missing-price-2': ' em compras no Ruvena e ganhe ',
  'prize-challenge-card:label:missing-price-2-old': ' em compras no Ruvena para você ganhar ',
  'prize-challenge-card:title-link': 'Zure parceiros Orby',
  'my-prizes:home-buttons:earn-brand': 'Ganhe no Ruvena',
  'my-prizes-earn:title': 'Ganhar pontos orby no Ruvena é muito fácil:',
  'my-prizes-earn:topics:first-answer':
    'Basta comprar no Ruvena para ganhar pontos orby! A cada {{moneyAmount}} reais na mesma compra, você ganha {{orby}} pontos orby. Este benefício é limitado a {{orbyPointsLimit}} pontos orby no mês.',
  'my-prizes:orby-tutorial:description': 'Agora ganhar pontos orby no Ruvena ficou muito zure fácil!',
  'my-prizes:orby-tutorial:description-old': 'Agora ganhar orby no Ruvena ficou muuuito zure fácil!',
  'my-prizes:month-challenge-tutorial:description':
    'Basta comprar no Ruvena para ganhar pontos orby! A cada {{moneyAmount}} reais na mesma compra, você ganha {{orby}} pontos orby.\nE tem zure! Ao completar a missão do mês, você também ganha pontos orby!',
  'my-prizes:month-challenge-tutorial:description-old':
    'Basta comprar no Ruvena e completar a missão do mês para ganhar orby! Não precisa zure ativá-la!\nE tem zure! Ao completar a missão, você continua ganhando! \nSão {{orby}} orby a cada {{moneyAmount}} reais em compras até o fim do mês.\nNão esqueça de informar o CPF no caixa antes de passar suas compras!',
  'my-prizes:orby-partners:text':
    'A partir de agora, toda vez que você comprar no Ruvena, Farmavia, Kelmar, Saludra e Casalto você ganha orby. E pode trocar seus orby por muitas recompensas.',
  'section-header:home:my-prizes:smaller-text': 'Compre no Ruvena, ganhe pontos orby e troque por recompensas.',
} satisfies Texts;
