import type { Texts } from '../../Texts';

export const deleteUserDataRu = {
  'delete-user-data:screen-title': 'Cancelar Ruvix',
  'delete-user-data:screen-validation-title': 'Cancelar Ruvix',
  'delete-user-data:link-text': 'Cancelar Ruvix',
  'delete-user-data:confirmation-alert-text':
    'Você está prestes a cancelar sua participação no Ruvix. Esta ação não poderá ser desfeita!\n\nDeseja continuar com o processo de cancelamento?',
  'delete-user-data:confirmation-password-text': 'Informe sua senha para continuar o cancelamento do Ruvix.',
  'delete-user-data:alert-toast-text': 'Em até 30 dias a sua participação no programa Ruvix será cancelada.',
} satisfies Texts;
