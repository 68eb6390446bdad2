/*
 * Keeps the chat's messages, its id, the loading flags and the CPF of a guest. Opening a chat and
 * sending a message each raise their own flag, which the matching success or failure lowers. Items
 * from the back-end pass through `foldChatMessages` before they are stored, so the list holds
 * lines with their options and actions attached.
 */
import { ACTION_CLEAN_CHAT } from '@/core/app/chatbotActions';
import { ZOVChatbotMessageTypeEnum } from '@/core/enums/ZOVChatbotMessageTypeEnum';

import {
  ACTION_ADD_CPF,
  ACTION_BEGIN_CONVERSATION,
  ACTION_CLEAN_CPF,
  ACTION_INITIALIZE_CHAT,
  ACTION_INITIALIZE_CHAT_FAILED,
  ACTION_INITIALIZE_CHAT_SUCCESS,
  ACTION_SEND_MESSAGE,
  ACTION_SEND_MESSAGE_FAILED,
  ACTION_SEND_MESSAGE_SUCCESS,
  type ChatbotAction,
} from './actions';
import { type ChatLine, foldChatMessages } from './chatItems';

const { ERROR, USER } = ZOVChatbotMessageTypeEnum;

export interface ChatbotState {
  /** Oldest first. */
  readonly messages: readonly ChatLine[];
  readonly error: string;
  readonly welcomeText: string;
  readonly chatId: string;
  readonly loadingInitializeChat: boolean;
  readonly loadingSendMessage: boolean;
  /** CPF that a guest has entered, digits only. */
  readonly cpf: string;
}

/**
 * Adds the slice to the app-wide state type, so selectors can read `state.chatbot` with its type.
 */
declare module '@/core/state' {
  interface RootState {
    chatbot: ChatbotState;
  }
}

const initial: ChatbotState = {
  messages: [],
  error: '',
  welcomeText: '',
  chatId: '',
  loadingInitializeChat: false,
  loadingSendMessage: false,
  cpf: '',
};

/** Adds an error notice unless the last message already is one. */
const withNotice = (messages: ChatbotState['messages']) =>
  messages.at(-1)?.messageType === ERROR ? messages : [...messages, { messageType: ERROR }];

export function ChatbotReducer(state = initial, action: ChatbotAction): ChatbotState {
  switch (action.type) {
    case ACTION_INITIALIZE_CHAT:
      return { ...state, loadingInitializeChat: true };
    case ACTION_INITIALIZE_CHAT_SUCCESS: {
      const { welcomeText, chat } = action.payload;
      // An empty welcome text or missing messages keep what is there, while an empty message list
      // replaces the loaded one. The id isn't kept: without a chat it becomes empty.
      return {
        ...state,
        welcomeText: welcomeText || state.welcomeText,
        messages: chat?.messages ? foldChatMessages(chat.messages) : state.messages,
        chatId: chat?.id ?? '',
        loadingInitializeChat: false,
      };
    }
    case ACTION_SEND_MESSAGE: {
      const { message } = action.payload;
      // The customer's message appears at once, before the back-end answers. It also stays if
      // sending fails, followed by the error notice.
      return { ...state, loadingSendMessage: true, messages: [...state.messages, { message, messageType: USER }] };
    }
    case ACTION_SEND_MESSAGE_SUCCESS: {
      // The new items are folded on their own, so an option that comes first in them isn't
      // attached to an older line but dropped.
      const messages = [...state.messages, ...foldChatMessages(action.payload.messages)];
      return { ...state, loadingSendMessage: false, messages };
    }
    case ACTION_INITIALIZE_CHAT_FAILED:
    case ACTION_SEND_MESSAGE_FAILED:
      // Both failures lower both flags. Failing twice in a row adds one notice, not two.
      return {
        ...state,
        error: action.payload.error,
        loadingInitializeChat: false,
        loadingSendMessage: false,
        messages: withNotice(state.messages),
      };
    case ACTION_ADD_CPF:
      return { ...state, cpf: action.payload.cpf };
    case ACTION_CLEAN_CPF:
      return { ...state, cpf: '' };
    case ACTION_CLEAN_CHAT:
      // Empties just the messages; the chat's id and the CPF stay.
      return { ...state, messages: [] };
    case ACTION_BEGIN_CONVERSATION:
      // Unlike the case above it also forgets the id, error and welcome text. The CPF survives,
      // since a guest may have entered it for this very chat.
      return { ...state, messages: [], error: '', welcomeText: '', chatId: '', loadingSendMessage: false };
    default:
      return state;
  }
}
