import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';

import { IS_IOS } from '@/utils/platform';

/** Android makes room for its keyboard by itself. */
export const ZOVKeyboardAvoidingView = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={IS_IOS} keyboardVerticalOffset={IS_IOS ? 0 : 25} {...props} />
);
