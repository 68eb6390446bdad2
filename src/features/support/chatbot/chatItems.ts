import { ZOVChatbotMessageTypeEnum } from '@/core/enums/ZOVChatbotMessageTypeEnum';

const { ACTION, OPTION, USER } = ZOVChatbotMessageTypeEnum;

/** A part of the chat as the back-end sends it. */
export interface ChatItem {
  readonly id?: string;
  readonly message?: string | null;
  readonly messageType?: string;
  /** Set where the assistant speaks. */
  readonly messageOperator?: string | null;
}

/** A line of the chat, with what the assistant offers under it. */
export interface ChatLine extends ChatItem {
  readonly options?: readonly ChatItem[];
  /** The code of a screen. */
  readonly action?: string;
}

/** Puts options and actions to the line before them. One without such a line is left out. */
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

/** What the assistant says; the customer's own text is on the screen already. */
export const pickOperatorMessages = ({ messages }: { readonly messages: readonly ChatItem[] }) =>
  messages.filter(({ messageOperator }) => !!messageOperator);
