import { ZOVChatbotMessageTypeEnum } from '@/core/enums/ZOVChatbotMessageTypeEnum';

const { ACTION, OPTION, USER } = ZOVChatbotMessageTypeEnum;

/** Message, option or action as the back-end sends it. */
export interface ChatItem {
  readonly id?: string;
  readonly message?: string | null;
  readonly messageType?: string;
  /** Set for messages of the assistant. */
  readonly messageOperator?: string | null;
}

/** Message with the options and the action that the assistant offers with it. */
export interface ChatLine extends ChatItem {
  readonly options?: readonly ChatItem[];
  /** Code of the screen to open. */
  readonly action?: string;
}

/** Attaches options and actions to the message before them. Drops those without one. */
export function foldChatMessages(items: readonly ChatItem[]) {
  const lines: ChatLine[] = [];
  for (const item of items) {
    const last = lines.at(-1);
    if (!item.message) continue;
    if (item.messageType === OPTION || item.messageType === ACTION) {
      if (!last) continue;
      const offered =
        item.messageType === OPTION ? { options: [...(last.options ?? []), item] } : { action: item.message };
      lines.splice(-1, 1, { ...last, ...offered });
    } else {
      lines.push(item.messageOperator ? item : { ...item, messageType: USER });
    }
  }
  return lines;
}

/** Returns the assistant's messages, since the customer's own are already on screen. */
export const pickOperatorMessages = ({ messages }: { readonly messages: readonly ChatItem[] }) =>
  messages.filter(({ messageOperator }) => !!messageOperator);
