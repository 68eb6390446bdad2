import { StorageService } from '@/core/storage/StorageService';
import { dayjs } from '@/utils/dayjs';

/** The chat that can be gone on with, in the phone's secure storage. */
export interface ChatInformations {
  /** Whose chat it is. */
  readonly cpf: string;
  readonly chatId: string;
  readonly accessId?: string | undefined;
  /** When the customer last wrote, with the offset from UTC. */
  readonly date: string;
  /** Without it the chat doesn't end by itself. */
  readonly minutesToExpire?: number | null | undefined;
}

export const CHAT_INFORMATIONS = 'chatInformations';

const now = () => dayjs().format();

const hasExpired = ({ date, minutesToExpire }: ChatInformations) =>
  minutesToExpire != null && !(dayjs().diff(date, 'minute') < minutesToExpire);

// What can't be read counts as no chat.
const read = () => StorageService.getObject<ChatInformations>(CHAT_INFORMATIONS).catch(() => null);

export const removeChatInformations = () => StorageService.remove(CHAT_INFORMATIONS);

export const storeChatInformations = (chat: Omit<ChatInformations, 'date'>) =>
  StorageService.setObject(CHAT_INFORMATIONS, { ...chat, date: now() } satisfies ChatInformations);

/** The chat of the customer with this CPF. Another one's, or one that has ended, is forgotten. */
export async function readChatInformations(cpf: string) {
  const stored = await read();
  if (!stored) return undefined;
  if (stored.cpf === cpf && !hasExpired(stored)) return stored;
  await removeChatInformations();
  return undefined;
}

/** The time until the chat ends begins anew. */
export async function touchChatInformations() {
  const stored = await read();
  if (stored) await storeChatInformations(stored);
  return stored;
}
