/*
 * Supplies the wording for signing in with CPF and password or through a social account, including
 * the step that links such an account to an existing customer.
 */
import type { Texts } from '../../Texts';

/**
 * Button labels and errors have one key per provider, while the linking texts share a key and take
 * {{socialProvider}}: 'Google' gives 'Login com conta Google'. The Texts annotation makes the
 * constant's type Texts itself, whereas 'satisfies' would keep the type inferred from these keys.
 */
export const signinCommon: Texts = {
  'signin:screen-title': 'Login do cliente',
  'signin:screen-sub-title': 'Informe sua senha para entrar no {{appName}}.',
  'signin:form-cpf': 'CPF cadastrado',
  'signin:form-password': 'Senha',
  'signin:link-forgot-password': 'Esqueci minha senha',
  'signin:submit': 'Entrar',
  'signin:accessibility:back-to-initial-screen': 'Voltar para tela de inicio',
  'signin:google-signin:error': 'Não foi possível entrar com Google',
  'signin:apple-signin:error': 'Não foi possível entrar com Apple',
  'signin:facebook-signin:error': 'Não foi possível entrar com Facebook',
  'signin:social-signin:title': 'Login com conta {{socialProvider}}',
  'signin:social-signin:cpf': 'Informe seu CPF para vincular a sua conta {{socialProvider}}',
  'signin:social-signin:password': 'Informe sua senha para vincular a sua conta {{socialProvider}}',
  'signin:social-signin:complete': 'Agora você pode fazer login no {{appName}} utilizando sua conta {{socialProvider}}',
  'signin:social-signin:alert:title': 'Parabéns! Login realizado',
  'signin:social-signin:alert:confirmation': 'Você já possui uma conta {{socialProvider}} vinculada. Deseja atualizar?',
  'signin:google-button:accessibility': 'Entre com Google',
  'signin:apple-button:accessibility': 'Entre com Apple',
  'signin:facebook-button:accessibility': 'Entre com Facebook',
};
