import type { Texts } from '../../Texts';

export const supportOldTexts = {
  'chatbot-contact-button:acessibility-text': 'Chat do kelmar, informações atualizadas. Entrar no chat',
  'chatbot-contact:chat-text': 'CHAT',
  'contact:phone': '0800\u00a0000\u00a02002',
} satisfies Texts;
