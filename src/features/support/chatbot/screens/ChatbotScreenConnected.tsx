/*
 * Connects the chat slice of the store to the conversation and the input field. Opening the screen
 * starts a chat; typed messages and pressed options both go out through `send`, and the replies
 * come back as new props from the selector. Only the draft text is local state.
 */
import { useEffect, useLayoutEffect, useState } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVKeyboardAvoidingView } from '@/components/screen/ZOVKeyboardAvoidingView';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { keyboardOffsetCalculator } from '@/theme/screenHeight';

import { cleanCpf, initializeChat, sendMessage } from '../actions';
import { ConversationContainer } from '../components/ConversationContainer';
import { MessageInput } from '../components/MessageInput';
import { selectChatbot } from '../selectors';

/**
 * A route without params counts as a guest's: the flag then falls back to false.
 */
interface Params {
  /** Whether a signed-in customer has opened the chat. */
  readonly isLoggedFlow: boolean;
}

/** Chat with the brand's virtual assistant. */
function ChatbotScreen({ route }: ScreenProps<Params>) {
  const dispatch = useAppDispatch();
  const { messages, welcomeText, loadingInitializeChat, loadingSendMessage } = useAppSelector(selectChatbot);
  const [text, setText] = useState('');
  // Shared by the options in the conversation and the input field, so both kinds of message take
  // the same path.
  const send = (message: string) => void dispatch(sendMessage({ message }));

  // Layout effect: the previous chat must not flash up.
  useLayoutEffect(() => void dispatch(initializeChat()), [dispatch]);
  // Runs on unmount. selectChatCpf prefers the CPF in the chat slice to the customer's own, so one
  // left behind would win in the next chat.
  useEffect(() => () => void dispatch(cleanCpf()), [dispatch]);

  return (
    <ZOVKeyboardAvoidingView keyboardVerticalOffset={keyboardOffsetCalculator()} style={styles.fill}>
      <ConversationContainer
        messages={messages}
        welcomeText={welcomeText}
        loadingInitializeChat={loadingInitializeChat}
        loadingSendMessage={loadingSendMessage}
        onOptionPress={send}
        isLoggedFlow={route.params?.isLoggedFlow ?? false}
      />
      <MessageInput
        value={text}
        onChangeText={setText}
        onPress={(message) => {
          send(message);
          // Empties the draft at once, without waiting for the message to arrive.
          setText('');
        }}
        loadingSendMessage={loadingSendMessage || loadingInitializeChat}
      />
    </ZOVKeyboardAvoidingView>
  );
}

export const ChatbotScreenConnected = withBaseScreen(ChatbotScreen, {
  reportsOpening: true,
  topBar: { title: { text: 'chatbot:name' } },
});

const styles = createStyles({ fill: { flex: 1 } });
