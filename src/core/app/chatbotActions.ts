export const ACTION_CLEAN_CHAT = 'CHATBOT.ACTION_CLEAN_CHAT';

/** Forgets the conversation. */
export const cleanChat = () => ({ type: ACTION_CLEAN_CHAT }) as const;
