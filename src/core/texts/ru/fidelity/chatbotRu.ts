import type { Texts } from '../../Texts';

export const chatbotRu = {
  'chatbot:name': 'Chat do Ruvena',
} satisfies Texts;
