import type { RootState } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';

export const selectChatbot = (state: RootState) => state.chatbot;
/** CPF that a guest has entered, or the customer's own. */
export const selectChatCpf = (state: RootState) => state.chatbot.cpf || selectUser(state)?.cpf || '';
