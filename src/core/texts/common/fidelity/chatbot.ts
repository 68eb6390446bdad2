/*
 * Holds the chat's texts: the entry by CPF, the message input and the error shown when the service
 * is unavailable.
 */
import type { Texts } from '../../Texts';

/**
 * The error's `text` ends with "ou, se preferir " and its `link` continues that sentence, so the
 * trailing space and the small first letter matter.
 */
export const chatbot = {
  'chatbot-contact:enter-on-chat-text': 'Entrar no chat',
  'chatbot-contact:updated-informations-text': 'INFORMAÇÕES ATUALIZADAS',
  'chatbot-cpf:button': 'Entrar no chat',
  'chatbot-cpf:subtitle': 'Para iniciar por favor digite seu CPF.',
  'chatbot:bot-message:action-link': 'acesse aqui',
  'chatbot:error-message:link': 'acesse nossas Perguntas e Respostas aqui.',
  'chatbot:error-message:text': 'Tente novamente em alguns instantes ou, se preferir ',
  'chatbot:error-message:title': 'Serviço indisponível no momento.',
  'chatbot:loading-send-message:text': 'Digitando...',
  'chatbot:message-input:accessibilty-label:button': 'Enviar Mensagem',
  'chatbot:message-input:accessibilty-label:button-disabled': 'Enviar Mensagem desabilitado',
  'chatbot:message-input:label': 'Digite aqui a sua mensagem',
} satisfies Texts;
