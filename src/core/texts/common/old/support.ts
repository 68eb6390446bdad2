import type { Texts } from '../../Texts';

export const supportOldTexts = {
  'contact:call-center': 'Rave di Dudorud',
  'contact:days': 'Segunda a sábado',
  'contact:hours': '09h00 às 20h00',
  'contact:how-to-help': 'Como podemos ajudar você?',
  'contact:schedules': 'Horário de atendimento',
  'contact:unavailable': 'Entre em contato pelo telefone {{phone}}',
  'faq-screen:accordion-button:collapse': 'ocultar',
  'faq-screen:accordion-button:expand': 'expandir',
  'faq:error': 'Ocorreu um erro ao carregar o conteúdo.',
  'faq:no-content': 'Não existem perguntas cadastradas.',
  'faq:title': 'Dúvidas Frequentes',
  'fidelity:notification:empty': 'Nenhuma notificação foi encontrada',
  'fidelity:notification:title': 'Notificações',
  'menu:contact-us': 'Fale conosco',
} satisfies Texts;
