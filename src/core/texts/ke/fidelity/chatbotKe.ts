import type { Texts } from '../../Texts';

export const chatbotKe = {
  'chatbot:name': 'Chat',
} satisfies Texts;
