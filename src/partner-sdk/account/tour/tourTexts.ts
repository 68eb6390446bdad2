/** Texts that both tours share. */
export const tourTexts = {
  account: 'Acesse todas as informações sobre a sua conta orby tocando no seu nome.',
  balance:
    'Seu saldo é a soma de todos os pontos que você já ganhou na Orby. Use para trocar por prêmios ou enviar pontos para amigos. Acesse todo seu histórico de transações ao tocar nele.',
  prizes: 'Encontre uma infinidade de prêmios para trocar. Busque por nome, filtre por categoria ou valor em orby.',
  exchanges: 'Todas as trocas realizadas no app da Orby, no site ou no aplicativo do parceiro, aparecerão aqui.',
};
