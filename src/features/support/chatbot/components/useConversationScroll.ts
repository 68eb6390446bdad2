/*
 * Decides where the list goes when messages arrive or the keyboard opens, and which row a screen
 * reader should focus. The first effect compares the number of messages with the number already
 * seen. It may set `focusIndex`, which makes the container attach `focusRow` to that row, and only
 * then can the second effect move the focus.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import type { HostInstance, LayoutChangeEvent, ScrollViewInstance } from 'react-native';

import { setInitialFocusAccessibility } from '@/core/accessibility/setInitialFocusAccessibility';
import { ZOVChatbotMessageTypeEnum } from '@/core/enums/ZOVChatbotMessageTypeEnum';
import { keyboard } from '@/platform/keyboard/keyboard';
import { IS_ANDROID } from '@/utils/platform';

import type { ChatbotState } from '../ChatbotReducer';
import type { ChatLine } from '../chatItems';

const { ERROR, TEXT, USER } = ZOVChatbotMessageTypeEnum;

/** Whether screen readers should read the message out on arrival, which includes error notices. */
const isSpoken = (line: ChatLine | undefined) => line?.messageType === TEXT || line?.messageType === ERROR;

/** New messages need a layout before the list can scroll to them. */
const PAUSE_MS = IS_ANDROID ? 500 : 100;

interface Conversation extends Pick<ChatbotState, 'messages' | 'loadingInitializeChat'> {
  readonly heading: RefObject<HostInstance | null>;
}

/** Scrolls to new messages and moves a screen reader's focus there. */
export function useConversationScroll({ messages, loadingInitializeChat, heading }: Conversation) {
  const list = useRef<ScrollViewInstance>(null);
  // Top of each row by its index, filled in by `measure` as rows are laid out.
  const tops = useRef(new Map<number, number>());
  const focusRow = useRef<HostInstance>(null);
  // -1 means that no row is waiting for the focus.
  const [focusIndex, setFocusIndex] = useState(-1);
  const seen = useRef(0);

  useEffect(() => {
    const firstNew = seen.current;
    // Counting from 0 while loading makes the finished chat count as newly opened.
    seen.current = loadingInitializeChat ? 0 : messages.length;
    if (seen.current <= firstNew) return undefined;
    const timer = setTimeout(() => {
      const scrollTo = (y: number) => list.current?.scrollTo({ y, animated: false });
      // With 3 messages seen and 5 present, `firstNew` is 3: the list shows the start of the first
      // new message, not the end of the last.
      if (firstNew > 0) {
        scrollTo(tops.current.get(firstNew) ?? 0);
        // A line of the customer's own doesn't take the focus.
        if (messages.at(-1)?.messageType !== USER && isSpoken(messages[firstNew])) setFocusIndex(firstNew);
      } else if (messages.some(({ messageType }) => messageType === USER)) {
        // The customer has already written in this chat, so it continues at its end.
        list.current?.scrollToEnd({ animated: false });
      } else {
        scrollTo(0);
        // A chat that failed to open has no header to focus.
        if (messages[0]?.messageType === ERROR) setFocusIndex(0);
        else void setInitialFocusAccessibility(heading);
      }
    }, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [messages, loadingInitializeChat, heading]);

  useEffect(() => {
    // Going back to -1 releases the ref and lets the same index trigger the effect again in a
    // later chat.
    if (focusIndex >= 0) void setInitialFocusAccessibility(focusRow, () => setFocusIndex(-1));
  }, [focusIndex]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const end = keyboard.listen((isOpen) => {
      clearTimeout(timer);
      // Waits until the keyboard has taken its space. Closing it within the pause cancels the
      // scroll.
      if (isOpen) timer = setTimeout(() => list.current?.scrollToEnd({ animated: true }), PAUSE_MS);
    });
    return () => {
      end();
      clearTimeout(timer);
    };
  }, []);

  return {
    list,
    focusIndex,
    focusRow,
    measure: (index: number) => (event: LayoutChangeEvent) => void tops.current.set(index, event.nativeEvent.layout.y),
  };
}
