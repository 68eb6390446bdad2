/*
 * Holds the wording for linking and unlinking social accounts from the user's account.
 */
import type { Texts } from '../../Texts';

/**
 * Button labels are separate per provider, but the success and error messages are shared and name
 * no provider, so their wording has to fit Google, Facebook and Apple alike.
 */
export const myAccountCommon = {
  'my-account:social:connect-google': 'Conectar com Google',
  'my-account:social:connect-facebook': 'Conectar com Facebook',
  'my-account:social:connect-apple': 'Conectar com Apple',
  'my-account:social:disconnect-google': 'Desconectar com Google',
  'my-account:social:disconnect-facebook': 'Desconectar com Facebook',
  'my-account:social:disconnect-apple': 'Desconectar com Apple',
  'my-account:social:account-connected': 'Rede social conectada com sucesso',
  'my-account:social:account-connection-error': 'Não foi possível conectar a rede social',
  'my-account:social:account-desconnected': 'Rede social desconectada com sucesso',
  'my-account:social:account-desconnection-error': 'Não foi possível desconectar a rede social',
} satisfies Texts;
