/*
 * Supplies the banner and pre-login wording that prepares the customer for being sent to the card
 * login.
 */
import type { Texts } from '../../Texts';

/**
 * Title and content come in 'first' and 'second' pieces; 'Olá,' ends in a comma because the second
 * piece completes the greeting.
 */
export const loginCommon = {
  'login:access-banner:info': 'A seguir você terá informações do seu cartão de crédito',
  'login:access-banner:button:access': 'Acessar',
  'login:access-banner:button:know': 'Conhecer',
  'login:pre-login:button:continue': 'Continuar',
  'login:pre-login:title:first': 'Olá,',
  'login:pre-login:title:second': 'bom ter você por aqui!',
  'login:pre-login:content:first': 'Você será direcionado para um ambiente seguro do Vezi.',
  'login:pre-login:content:second': 'Essa validação é feita uma vez por ano.',
} satisfies Texts;
