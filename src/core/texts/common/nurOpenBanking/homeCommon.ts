/*
 * Supplies the wording for ending the card session, including the warning that viewing the card
 * again requires a new login and consent.
 */
import type { Texts } from '../../Texts';

export const homeCommon = {
  'home:logout:option': 'Encerrar sessão do cartão',
  'home:logout:warning':
    'Ao prosseguir você encerrará a visualização do seu Cartão Ruvena. Para acessá-lo novamente será necessário novo login, inserindo cartão, senha e consentimento.',
  'home:logout:error': 'Erro no logout, favor tentar novamente',
  'common:finish': 'Encerrar',
} satisfies Texts;
