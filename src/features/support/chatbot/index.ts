/*
 * Bundles the chat's reducer, its saga and one customer key into a single hub object.
 */
import { type Hub, runAll } from '@/core/hub';

import { ChatbotReducer } from './ChatbotReducer';
import { chatbotSaga } from './chatbotSaga';
import { CHAT_INFORMATIONS } from './chatInformations';

export const chatbot: Hub = {
  reducers: { chatbot: ChatbotReducer },
  customerKeys: [CHAT_INFORMATIONS],
  runSagas: runAll(() => [chatbotSaga]),
};
