import type { Texts } from '../../Texts';

export const identificationOldTexts = {
  'tutorial-identification:bottom-text':
    'Aponte a câmera do celular para o QR Code e acesse conteúdos exclusivos e funcionalidades na loja do Kelmar.',
  'tutorial-identification:top-text': 'Use o Leitor de QR Code do Clube Kelmar para acessar todo tipo de conteúdo.',
} satisfies Texts;
