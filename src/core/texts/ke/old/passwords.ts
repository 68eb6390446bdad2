import type { Texts } from '../../Texts';

export const passwordsOldTexts = {
  'forgot-password-confirmation-code:info-text':
    'Se o SMS não chegar em alguns minutos, ligue grátis para a Central de Atendimento do Clube Kelmar: 0800\u00a0000\u00a02002.',
  'reset-password-photo-review:label-permission-camera-description':
    'Permitir que o aplicativo "Clube Kelmar" utilize a câmera deste dispositivo.',
} satisfies Texts;
