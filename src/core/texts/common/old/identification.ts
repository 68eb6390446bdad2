import type { Texts } from '../../Texts';

export const identificationOldTexts = {
  'error:information': 'Erro ao buscar informação.',
  'home:buttons:identification-alert:text': 'Você já foi identificado. Siga o fluxo de compra no caixa.',
  'home:buttons:identification-alert:title': 'Cliente identificado',
  'home:buttons:qrcode-alert:text': 'O leitor está com dificuldade em reconhecer o código QR.',
  'home:buttons:qrcode-page:text': 'Este código abre uma página de {{site}} no seu navegador.',
  'home:buttons:qrcode-alert:title': 'Dificuldade para ler',
  'store:qrcodescreen:menu:help': 'Ajuda',
} satisfies Texts;
