import { FIDELITY_STACK, pushToChatbot } from '@/core/navigation/fidelityStack';
import { returnFrom } from '@/core/navigation/returnFrom';

/** Opens the chatbot; "back" leads to the order again. */
export const openHelp = () => void returnFrom(FIDELITY_STACK.TAB_NAME, FIDELITY_STACK.SCREEN.CHATBOT, pushToChatbot);
