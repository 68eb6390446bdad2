import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { ChatItem } from './chatItems';

export interface ChatStart {
  readonly welcomeText?: string;
  /** Needed with the chat's id to reopen it. */
  readonly accessId?: string;
  readonly chat: {
    readonly id: string;
    /** Counted from the last message; null when the chat doesn't expire. */
    readonly minutesToExpire?: number | null;
    readonly messages?: readonly ChatItem[] | null;
  };
}

export interface ChatAnswer {
  /** Whether the message was refused. */
  readonly error?: boolean;
  readonly errorMessage?: string;
  readonly messages: readonly ChatItem[];
}

/** The brand's virtual assistant. */
export class ChatbotService extends BaseService {
  constructor() {
    super(API.CHATBOT);
  }

  /** Starts a chat, or reopens the one with these ids. */
  initializeChat(cpf: string, accessId?: string, chatId?: string) {
    return this.post<ChatStart>('chats', { cpf, accessId, chatId });
  }

  /** In a new chat an empty message requests the opening messages. */
  sendMessage({ chatId, message = '' }: { readonly chatId: string | undefined; readonly message?: string }) {
    return this.post<ChatAnswer>('chats/send-message', { chatId, message });
  }
}
