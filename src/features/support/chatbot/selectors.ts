import type { RootState } from '@/core/state';

export const selectChatbot = (state: RootState) => state.chatbot;
/** Whose chat it is: a guest's typed CPF, or the customer's. */
export const selectChatCpf = ({ chatbot, user }: RootState) => chatbot.cpf || user.user?.cpf || '';
