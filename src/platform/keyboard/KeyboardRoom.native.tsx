import type { ComponentProps } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

import type { KeyboardRoom as Room } from './KeyboardRoom';

/** On an iPhone scroll views make the room, and with it bring the field into sight. */
export const KeyboardRoom = ({ parentTop = 0, ...props }: ComponentProps<typeof Room>) => (
  <KeyboardAvoidingView
    behavior="padding"
    enabled={Platform.OS === 'android'}
    keyboardVerticalOffset={parentTop}
    {...props}
  />
);
