/*
 * Draws the header, the messages and the loading line in one scrollable list. A row is known by
 * its index in `messages`: the hook stores its measured top under that number and names the row to
 * focus by it. The same index decides which options can be pressed.
 */
import { useRef } from 'react';
import { type HostInstance, ScrollView, View } from 'react-native';

import { ZOVChatbotMessageTypeEnum } from '@/core/enums/ZOVChatbotMessageTypeEnum';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import type { ChatbotState } from '../ChatbotReducer';
import { HeaderList } from './HeaderList';
import { Loader } from './Loader';
import { Message } from './Message';
import { useConversationScroll } from './useConversationScroll';

interface Props extends Pick<
  ChatbotState,
  'messages' | 'welcomeText' | 'loadingInitializeChat' | 'loadingSendMessage'
> {
  /**
   * Receives the option's text as it came, markup included.
   */
  readonly onOptionPress: (text: string) => void;
  readonly isLoggedFlow?: boolean;
}

/** Scrollable chat with its header. */
export function ConversationContainer({
  messages,
  welcomeText,
  loadingInitializeChat,
  loadingSendMessage,
  onOptionPress,
  isLoggedFlow = false,
}: Props) {
  // Shared by the header, which attaches it, and the hook, which focuses it when a chat opens.
  const heading = useRef<HostInstance>(null);
  const { list, focusIndex, focusRow, measure } = useConversationScroll({ messages, loadingInitializeChat, heading });
  // After an error the options of the last answer stay enabled.
  const newest = messages.findLastIndex(({ messageType }) => messageType === ZOVChatbotMessageTypeEnum.TEXT);

  // For the types TEXT, USER, ERROR `newest` is 0, so the first row keeps its options. Without any
  // TEXT it is -1 and matches no row.
  return (
    // Browsers read out messages that are added to a log.
    <ScrollView ref={list} role="log" keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <HeaderList welcomeText={welcomeText} loading={loadingInitializeChat} getRef={heading} />
      {messages.map((item, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- messages are only appended, and some have no id
        <View key={index} onLayout={measure(index)} style={styles.line}>
          <Message
            item={item}
            onPress={onOptionPress}
            loading={loadingInitializeChat}
            disabled={index !== newest || loadingSendMessage}
            isLoggedFlow={isLoggedFlow}
            getRef={index === focusIndex ? focusRow : undefined}
          />
        </View>
      ))}
      <View style={styles.line}>
        <Loader loading={loadingSendMessage} />
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` lets a short chat fill the view, and on wide screens the column stops at 700 and is
 * centred.
 */
const styles = createStyles({
  page: { flexGrow: 1, width: '100%', maxWidth: 700, alignSelf: 'center', paddingBottom: 16 },
  line: { marginTop: 16, paddingHorizontal: PAGE_MARGIN },
});
