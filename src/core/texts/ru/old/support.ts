/*
 * Portuguese contact texts; the non-breaking spaces keep the phone number on one line.
 */
import type { Texts } from '../../Texts';

export const supportOldTexts = {
  'chatbot-contact-button:acessibility-text': 'Chat do ruvena, informações atualizadas. Entrar no chat',
  'chatbot-contact:chat-text': 'CHAT DO RUVENA',
  'contact:phone': '0800\u00a0000\u00a02001',
} satisfies Texts;
