import type { RootState } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';

export const selectChatbot = (state: RootState) => state.chatbot;
/** Whose chat it is: a guest's typed CPF, or the customer's. */
export const selectChatCpf = (state: RootState) => state.chatbot.cpf || selectUser(state)?.cpf || '';
