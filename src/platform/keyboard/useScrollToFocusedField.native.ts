import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { Keyboard, type ScrollViewInstance, TextInput } from 'react-native';

/** Room below a field: its line and two lines of an error. */
const ROOM = 64;
/** The system scrolls to the field first. */
const SETTLE_MS = 150;

export function useScrollToFocusedField(ref: Ref<ScrollViewInstance> | undefined) {
  const page = useRef<ScrollViewInstance>(null);
  useImperativeHandle(ref, () => page.current!);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);

  const scrollToField = () => {
    const [view, field, keyboard] = [page.current, TextInput.State.currentlyFocusedInput(), Keyboard.metrics()];
    if (!view || !field || !keyboard || !view.contains(field)) return;
    const covered = field.getBoundingClientRect().bottom + ROOM - keyboard.screenY;
    if (covered > 0) view.scrollTo({ y: view.scrollTop + covered });
  };
  const scheduleScroll = () => {
    clearTimeout(settling.current);
    settling.current = setTimeout(scrollToField, SETTLE_MS);
  };

  const onKeyboard = useEffectEvent(scheduleScroll);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', () => onKeyboard());
    return () => {
      subscription.remove();
      clearTimeout(settling.current);
    };
  }, []);
  return { ref: page, onFocus: scheduleScroll };
}
