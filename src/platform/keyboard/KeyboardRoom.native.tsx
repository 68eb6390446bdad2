import type { ComponentProps } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

import type { KeyboardRoom as Room } from './KeyboardRoom';

/** Disabled on iOS, where scroll views avoid the keyboard and scroll to the field themselves. */
export const KeyboardRoom = ({ parentTop = 0, ...props }: ComponentProps<typeof Room>) => (
  <KeyboardAvoidingView
    behavior="padding"
    enabled={Platform.OS === 'android'}
    keyboardVerticalOffset={parentTop}
    {...props}
  />
);
