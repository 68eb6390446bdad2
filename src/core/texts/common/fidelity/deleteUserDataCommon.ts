/*
 * Holds the Portuguese button and modal title shown around a confirmed cancellation.
 */
import type { Texts } from '../../Texts';

export const deleteUserDataCommon = {
  'delete-user-data:button-label': 'Confirmar Cancelamento',
  'delete-user-data:alert-modal-title': 'Cancelamento confirmado',
} satisfies Texts;
