import { KeyboardAvoidingView, Platform, type ViewProps } from 'react-native';

/** On an iPhone scroll views make the room, and with it bring the field into sight. */
export const KeyboardRoom = (props: ViewProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} {...props} />
);
