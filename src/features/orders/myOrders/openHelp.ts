import { FIDELITY_STACK, pushToChatbot } from '@/core/navigation/fidelityStack';
import { openAndReturn } from '@/core/navigation/openAndReturn';

/** Opens the chatbot; "back" leads to the order again. */
export const openHelp = () => void openAndReturn(FIDELITY_STACK.TAB_NAME, FIDELITY_STACK.SCREEN.CHATBOT, pushToChatbot);
