import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';

import { IS_IOS } from '@/utils/platform';

/** Enabled only on iOS, since Android resizes the window itself. */
export const ZOVKeyboardAvoidingView = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={IS_IOS} keyboardVerticalOffset={IS_IOS ? 0 : 25} {...props} />
);
