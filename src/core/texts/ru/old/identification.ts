import type { Texts } from '../../Texts';

export const identificationOldTexts = {
  'tutorial-identification:bottom-text':
    'Aponte a câmera do celular para o QR Code e acesse conteúdos exclusivos e funcionalidades na loja do Ruvena.',
  'tutorial-identification:top-text': 'Use o Leitor de QR Code do Ruvix para acessar todo tipo de conteúdo.',
} satisfies Texts;
