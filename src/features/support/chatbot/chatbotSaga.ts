/*
 * Connects the chat's actions with the service and with the record of the chat on the device.
 * Opening has three outcomes: a new chat if no record is found for the CPF, the messages already
 * in the store, or a reopened chat with its history from the back-end. Sending looks up the same
 * record first and may start a new chat on the way. Thrown errors are left to the `guarded`
 * wrappers, except a refusal while reopening.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ACTION_CLEAN_CHAT } from '@/core/app/chatbotActions';
import { ZOVChatbotMessageTypeEnum } from '@/core/enums/ZOVChatbotMessageTypeEnum';
import { isRefused } from '@/core/http/refusal';
import { guarded, cancelWhen } from '@/core/saga';
import { select } from '@/core/state';
import { fetchRecoveryPasswordData } from '@/features/account/passwords/forgotPassword/actions';

import {
  ACTION_BEGIN_CONVERSATION,
  ACTION_HANDLE_GO_TO_FORGOT_PASWORD,
  ACTION_INITIALIZE_CHAT,
  ACTION_SEND_MESSAGE,
  beginConversation,
  initializeChatFailed,
  initializeChatSuccess,
  type sendMessage,
  sendMessageFailed,
  sendMessageSuccess,
} from './actions';
import { ChatbotService } from './ChatbotService';
import {
  removeChatInformations,
  readChatInformations,
  storeChatInformations,
  touchChatInformations,
} from './chatInformations';
import { pickOperatorMessages } from './chatItems';
import { selectChatbot, selectChatCpf } from './selectors';

const service = new ChatbotService();

/** Starts a chat. Stores it only after the opening messages have arrived, so that a failed start isn't reopened. */
function* openNewChat() {
  // `cpf` labels the stored record, while the service receives only the one from the chatbot
  // state.
  const cpf = yield* select(selectChatCpf);
  const { cpf: typedCpf } = yield* select(selectChatbot);
  const { welcomeText, accessId, chat } = yield* call(() => service.initializeChat(typedCpf));
  const opening = yield* call(() => service.sendMessage({ chatId: chat.id }));
  // An answer can arrive and still carry an error. Throwing skips the storing below.
  if (opening.error) throw new Error(opening.errorMessage);
  const messages = pickOperatorMessages(opening);
  const { id: chatId, minutesToExpire } = chat;
  yield* call(() => storeChatInformations({ cpf, chatId, accessId, minutesToExpire }));
  return { welcomeText, chat: { id: chatId, messages } };
}

function* startNewChat() {
  // Must come before the requests, since it also cancels a message that is still waiting for its
  // answer.
  yield* put(beginConversation());
  yield* put(initializeChatSuccess(yield* openNewChat()));
}

function* handleInitializeChat() {
  const cpf = yield* select(selectChatCpf);
  const known = yield* call(() => readChatInformations(cpf));
  if (!known) {
    yield* call(startNewChat);
    return;
  }
  const { messages, cpf: typedCpf } = yield* select(selectChatbot);
  // An error notice alone is left over from a failed start.
  if (messages.some(({ messageType }) => messageType !== ZOVChatbotMessageTypeEnum.ERROR)) {
    // Without a payload, the messages in the store stay as they are.
    yield* put(initializeChatSuccess());
    return;
  }
  try {
    const reopened = yield* call(() => service.initializeChat(typedCpf, known.accessId, known.chatId));
    yield* put(initializeChatSuccess(reopened));
  } catch (error) {
    // Other errors, such as a 503, leave the record in place, so the next opening tries the same
    // chat again.
    if (!isRefused(error)) throw error;
    // The back-end has deleted that chat.
    yield* call(startNewChat);
  }
}

/** Returns the id of the stored chat, or starts a new one if it has expired. */
function* findChatId() {
  const cpf = yield* select(selectChatCpf);
  const known = yield* call(() => readChatInformations(cpf));
  if (known) return known.chatId;
  // Not `startNewChat`: its `beginConversation` would cancel the send that is running this very
  // function.
  const { welcomeText, chat } = yield* openNewChat();
  // Leaves out the opening messages: the answer to the customer's message follows.
  yield* put(initializeChatSuccess({ welcomeText, chat: { id: chat.id } }));
  return chat.id;
}

function* prolongChat() {
  yield* call(touchChatInformations);
}

function* handleSendMessage({ payload: { message } }: ReturnType<typeof sendMessage>) {
  const chatId = yield* findChatId();
  const answer = yield* call(() => service.sendMessage({ message, chatId }));
  // Returns before the chat is prolonged, so a failed answer doesn't extend its time.
  if (answer.error) {
    yield* put(sendMessageFailed(answer.errorMessage ?? ''));
    return;
  }
  yield* put(sendMessageSuccess(pickOperatorMessages(answer)));
  // Guarded separately, so that trouble with the device's storage doesn't report a failure for an
  // answer already shown.
  yield* call(guarded(prolongChat));
}

function* goToForgotPassword() {
  const { cpf } = yield* select(selectChatbot);
  yield* put(fetchRecoveryPasswordData(cpf));
}

function* handleCleanChat() {
  yield* call(removeChatInformations);
}

const reason = (error: unknown) => (error instanceof Error ? error.message : '');

/**
 * With `takeLatest` a repeated action cancels the earlier run of its own handler, so the last of
 * two quick openings counts.
 */
export function* chatbotSaga() {
  yield* takeLatest(
    ACTION_INITIALIZE_CHAT,
    guarded(handleInitializeChat, (error) => initializeChatFailed(reason(error))),
  );
  yield* takeLatest(
    ACTION_SEND_MESSAGE,
    // A late answer must not appear in the next chat, which may be another customer's.
    cancelWhen(
      guarded(handleSendMessage, (error) => sendMessageFailed(reason(error))),
      ACTION_BEGIN_CONVERSATION,
    ),
  );
  yield* takeLatest(ACTION_HANDLE_GO_TO_FORGOT_PASWORD, guarded(goToForgotPassword));
  yield* takeLatest(ACTION_CLEAN_CHAT, guarded(handleCleanChat));
}
