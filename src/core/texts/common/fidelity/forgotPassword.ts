/*
 * Provides the screen name for the registration update step of password recovery.
 */
import type { Texts } from '../../Texts';

export const forgotPassword: Texts = {
  'forgot-password:update-data:screen-name': 'Atualização cadastral',
};
