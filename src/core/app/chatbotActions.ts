export const ACTION_CLEAN_CHAT = 'CHATBOT.ACTION_CLEAN_CHAT';

/** Clears the conversation. */
export const cleanChat = () => ({ type: ACTION_CLEAN_CHAT }) as const;
