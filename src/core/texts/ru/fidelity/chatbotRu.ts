import type { Texts } from '../../Texts';

export const chatbotRu: Texts = {
  'chatbot:name': 'Chat do Ruvena',
};
