/*
 * Defines the chatbot's actions and the union type that its reducer accepts. Opening a chat and
 * sending a message each have a request, a success and a failure action. The creators end in `as
 * const`, which keeps each `type` a literal, so that a `switch` on it also knows the payload.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { cleanChat } from '@/core/app/chatbotActions';

import type { ChatStart } from './ChatbotService';
import type { ChatItem } from './chatItems';

export const ACTION_INITIALIZE_CHAT = 'CHATBOT.ACTION_INITIALIZE_CHAT';
export const ACTION_INITIALIZE_CHAT_SUCCESS = 'CHATBOT.ACTION_INITIALIZE_CHAT_SUCCESS';
export const ACTION_INITIALIZE_CHAT_FAILED = 'CHATBOT.ACTION_INITIALIZE_CHAT_FAILED';
export const ACTION_SEND_MESSAGE = 'CHATBOT.ACTION_SEND_MESSAGE';
export const ACTION_SEND_MESSAGE_SUCCESS = 'CHATBOT.ACTION_SEND_MESSAGE_SUCCESS';
export const ACTION_SEND_MESSAGE_FAILED = 'CHATBOT.ACTION_SEND_MESSAGE_FAILED';
export const ACTION_ADD_CPF = 'CHATBOT.ACTION_ADD_CPF';
export const ACTION_CLEAN_CPF = 'CHATBOT.ACTION_CLEAN_CPF';
/**
 * `ChatbotReducer` has no case for this one, so it leaves the chat's state as it is.
 */
export const ACTION_HANDLE_GO_TO_FORGOT_PASWORD = 'CHATBOT.HANDLE_GO_TO_FORGOT_PASWORD';
export const ACTION_BEGIN_CONVERSATION = 'CHATBOT.BEGIN_CONVERSATION';

/** Data of an opened chat. Without `messages` the loaded ones stay. */
interface Opened {
  readonly welcomeText?: string | undefined;
  readonly chat?: Pick<ChatStart['chat'], 'id' | 'messages'>;
}

/** Reopens the customer's chat, or starts a new one. */
export const initializeChat = () => ({ type: ACTION_INITIALIZE_CHAT }) as const;
/**
 * Called without arguments, it ends the loading and keeps the messages and welcome text, but the
 * reducer then empties the chat's id.
 */
export const initializeChatSuccess = ({ welcomeText, chat }: Opened = {}) =>
  ({ type: ACTION_INITIALIZE_CHAT_SUCCESS, payload: { welcomeText, chat } }) as const;
export const initializeChatFailed = (error: string) =>
  ({ type: ACTION_INITIALIZE_CHAT_FAILED, payload: { error } }) as const;

/**
 * The reducer shows this text as the customer's own line right away, so the answer shouldn't bring
 * it again.
 */
export const sendMessage = ({ message }: { readonly message: string }) =>
  ({ type: ACTION_SEND_MESSAGE, payload: { message } }) as const;
/**
 * Takes raw items; the reducer attaches options and actions to their messages.
 */
export const sendMessageSuccess = (messages: readonly ChatItem[]) =>
  ({ type: ACTION_SEND_MESSAGE_SUCCESS, payload: { messages } }) as const;
/**
 * The reducer stores the error text and adds a notice to the chat.
 */
export const sendMessageFailed = (error: string) => ({ type: ACTION_SEND_MESSAGE_FAILED, payload: { error } }) as const;

/** Saves the CPF with which a guest opens the chat. */
export const addCpf = (cpf: string) => ({ type: ACTION_ADD_CPF, payload: { cpf } }) as const;
export const cleanCpf = () => ({ type: ACTION_CLEAN_CPF }) as const;

export const handleGoToForgotPassword = () => ({ type: ACTION_HANDLE_GO_TO_FORGOT_PASWORD }) as const;

/** Clears the previous chat, which may be another customer's. */
export const beginConversation = () => ({ type: ACTION_BEGIN_CONVERSATION }) as const;

/**
 * Derived from this module's own exports, so a new creator joins the union without being listed.
 * The import is a type and vanishes at run time, so the module doesn't load itself. `cleanChat` is
 * defined in the core and has to be added by hand.
 */
export type ChatbotAction = ActionsOf<typeof import('./actions')> | ReturnType<typeof cleanChat>;
