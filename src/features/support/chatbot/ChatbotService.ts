import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { ChatItem } from './chatItems';

export interface ChatStart {
  readonly welcomeText?: string;
  /** Reopens the chat, together with its id. */
  readonly accessId?: string;
  readonly chat: {
    readonly id: string;
    /** From the last message on. */
    readonly minutesToExpire?: number | null;
    readonly messages?: readonly ChatItem[] | null;
  };
}

export interface ChatAnswer {
  /** The message was refused. */
  readonly error?: boolean;
  readonly errorMessage?: string;
  readonly messages: readonly ChatItem[];
}

/** The brand's virtual assistant. */
export class ChatbotService extends BaseService {
  constructor() {
    super(API.CHATBOT);
  }

  /** A new chat, or with both ids the one that they name. */
  initializeChat(cpf: string, accessId?: string, chatId?: string) {
    return this.post<ChatStart>('chats', { cpf, accessId, chatId });
  }

  /** The empty text asks a new chat for its opening messages. */
  sendMessage({ chatId, message = '' }: { readonly chatId: string | undefined; readonly message?: string }) {
    return this.post<ChatAnswer>('chats/send-message', { chatId, message });
  }
}
