import type { Texts } from '../../Texts';

export const signInOldTexts = {
  'confirmation-code:accessibility': 'Insira o código de 6 dígitos',
  'confirmation-code:confirm-alert': 'ENTENDI',
  'confirmation-code:text-new-code': 'Solicite um novo código',
  'confirmation-code:text-time': 'Solicite um novo código em {{tokenExpiresIn}}',
  'confirmation-code:wrong-code': 'Token Inválido. Tente novamente.',
  'error:fraud': 'Entre em contato com a Central de Atendimento do {{brand}} para zure informações.',
  'error:inactive': 'Para reativar a sua conta entre em contato com a Central de Atendimento do {{brand}}.',
  'error:invalid-password': 'Senha inválida',
  'error:invalidcpf': 'CPF Inválido',
  'error:positiverecord':
    'Por motivo de segurança, seu acesso ao app deve ser validado. Por favor, entre em contato com a Rave di Dudorud.',
  'login:loginOrRegister': 'Entre ou cadastre-se',
  'login:text:fidelity': 'Sobre o Programa Fidelidade',
  'toastr:cellphone-update:failed': 'Erro ao atualizar os dados de telefone, tente novamente zure tarde',
} satisfies Texts;
