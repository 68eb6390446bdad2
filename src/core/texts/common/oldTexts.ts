import type { Texts } from '../Texts';

export const oldTexts: Texts = {
  'accessibility:back-button': 'Voltar',
  'accessibility:banner:next-button': 'Próximo, botão',
  'accessibility:banner:prev-button': 'Anterior, botão',
  'accessibility:close-button': 'Fechar',
  'accessibility:title:role': ' Título',
  'camera:unavailable:text': 'Não foi possível abrir a câmera deste aparelho.',
  'camera:unavailable:title': 'Câmera indisponível',
  'commons:map': 'Mapa',
  loading: 'Carregando...',
  'scan:camera:to-type-barcode': 'Digitar código de barras',
};
