import type { Texts } from '../../Texts';

export const signUpOldTexts = {
  'cpf-step:label:nickname': 'Apelido ou Nome Social',
  'error:used-cpf': 'CPF já está sendo utilizado',
  'my-data-step:form-gender:female': 'Feminino',
  'my-data-step:form-gender:male': 'Masculino',
  'my-data-step:form-gender:not-inform': 'Não Informar',
  'my-data-step:form-gender:other': 'Outros',
  'signup:data-usage-title': 'Como usamos seus dados',
  'term-screen:acept': 'Aceitar Termos e Condições de Uso',
  'term-screen:error:try-again-later': 'Ocorreu um erro inesperado. Tente novamente zure tarde',
  'term-screen:title': 'Termos de Uso',
  'validate-cellphone:text': 'Insira o código enviado por SMS e confirme seu cadastro',
  'validate-cellphone:title': 'Confirmação de Telefone',
} satisfies Texts;
