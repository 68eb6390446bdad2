import { FIDELITY_STACK, pushToChatbot } from '@/core/navigation/fidelityStack';
import { returnFrom } from '@/core/navigation/returnFrom';

/** Opens the chatbot; who leaves it is back at the order. */
export const openHelp = () => void returnFrom(FIDELITY_STACK.TAB_NAME, FIDELITY_STACK.SCREEN.CHATBOT, pushToChatbot);
