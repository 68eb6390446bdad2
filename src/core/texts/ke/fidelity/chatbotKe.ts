import type { Texts } from '../../Texts';

export const chatbotKe: Texts = {
  'chatbot:name': 'Chat',
};
