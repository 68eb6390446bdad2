/** Routes that exist in both the loyalty and the login stack. */
export const CHATBOT_SCREENS = { CHATBOT: 'Chat Bot', CHATBOT_CPF: 'CPF Chat Bot' } as const;
