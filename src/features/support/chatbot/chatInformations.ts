import { StorageService } from '@/core/storage/StorageService';
import { dayjs } from '@/utils/dayjs';

/** Chat that can be reopened, kept in the phone's secure storage. */
export interface ChatInformations {
  /** CPF of the customer who started the chat. */
  readonly cpf: string;
  readonly chatId: string;
  readonly accessId?: string | undefined;
  /** Time of the customer's last message, with the offset from UTC. */
  readonly date: string;
  /** Without it the chat doesn't expire. */
  readonly minutesToExpire?: number | null | undefined;
}

export const CHAT_INFORMATIONS = 'chatInformations';

const now = () => dayjs().format();

const hasExpired = ({ date, minutesToExpire }: ChatInformations) =>
  minutesToExpire != null && !(dayjs().diff(date, 'minute') < minutesToExpire);

// Data that can't be read counts as no chat.
const read = () => StorageService.getObject<ChatInformations>(CHAT_INFORMATIONS).catch(() => null);

export const removeChatInformations = () => StorageService.remove(CHAT_INFORMATIONS);

export const storeChatInformations = (chat: Omit<ChatInformations, 'date'>) =>
  StorageService.setObject(CHAT_INFORMATIONS, { ...chat, date: now() } satisfies ChatInformations);

/** Returns the stored chat of this CPF. Removes one that has expired or belongs to somebody else. */
export async function readChatInformations(cpf: string) {
  const stored = await read();
  if (!stored) return undefined;
  if (stored.cpf === cpf && !hasExpired(stored)) return stored;
  await removeChatInformations();
  return undefined;
}

/** Restarts the time until the chat expires. */
export async function touchChatInformations() {
  const stored = await read();
  if (stored) await storeChatInformations(stored);
  return stored;
}
