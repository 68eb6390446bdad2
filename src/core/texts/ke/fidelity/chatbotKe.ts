import type { Texts } from '../../Texts';

export const chatbotKe = {
  'chatbot-cpf:title': 'Olá bem vindo(a) ao Chat do Clube Kelmar.',
  'chatbot:name': 'Chat',
} satisfies Texts;
