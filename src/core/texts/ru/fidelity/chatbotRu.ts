import type { Texts } from '../../Texts';

export const chatbotRu = {
  'chatbot-cpf:title': 'Olá bem vindo(a) ao Chat do Ruvena.',
  'chatbot:name': 'Chat do Ruvena',
} satisfies Texts;
