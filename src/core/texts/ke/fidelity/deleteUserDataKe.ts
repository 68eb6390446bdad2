import type { Texts } from '../../Texts';

export const deleteUserDataKe = {
  'delete-user-data:screen-title': 'Cancelar Clube Kelmar',
  'delete-user-data:screen-validation-title': 'Cancelar Clube Kelmar',
  'delete-user-data:link-text': 'Cancelar Clube Kelmar',
  'delete-user-data:confirmation-alert-text':
    'Você está prestes a cancelar sua participação no Clube Kelmar. Esta ação não poderá ser desfeita!\n\nDeseja continuar com o processo de cancelamento?',
  'delete-user-data:confirmation-password-text': 'Informe sua senha para continuar o cancelamento do Clube Kelmar.',
  'delete-user-data:alert-toast-text': 'Em até 30 dias a sua participação no programa Clube Kelmar será cancelada.',
} satisfies Texts;
