import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, Platform } from 'react-native';

const IS_IOS = Platform.OS === 'ios';

/** Android makes room for its keyboard by itself. */
export const ZOVKeyboardAvoidingView = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={IS_IOS} keyboardVerticalOffset={IS_IOS ? 0 : 25} {...props} />
);
