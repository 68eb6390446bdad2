/*
 * Takes a CPF from a guest and hands it to the chat through the store. Each keystroke is masked,
 * kept in local state and validated during render. The button unlocks once the CPF is valid; a
 * press then stores its digits and pushes the chat screen, which gets nothing through the route.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVKeyboardAvoidingView } from '@/components/screen/ZOVKeyboardAvoidingView';
import { ZOVText } from '@/components/text/ZOVText';
import { validCpf } from '@/core/form/validators';
import { pushToChatbot } from '@/core/navigation/loginStack';
import { useAppDispatch } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { createStyles, styleText } from '@/theme/createStyles';
import { keyboardOffsetCalculator } from '@/theme/screenHeight';
import { digitsOf } from '@/utils/digitsOf';
import { cpfMask } from '@/utils/masks';

import { addCpf } from '../actions';

/**
 * Length of a masked CPF: eleven digits, two dots and a hyphen.
 */
const WHOLE_CPF = 14;

/** Asks guests for their CPF before the chat. */
function ChatbotCpfScreen() {
  const dispatch = useAppDispatch();
  const [cpf, setCpf] = useState('');
  // validCpf returns something truthy when the CPF is wrong, hence the negation. The field turns
  // invalid only at full length, so a CPF of 9 characters disables the button but shows no error
  // yet.
  const isValid = !validCpf(cpf);
  const textColor = styleText(brandSelect({ ru: '$primaryColorV2Colors', ke: '$primaryFontColor' }));

  const change = (text: string) => {
    const masked = cpfMask(text);
    setCpf(masked);
    // Checks the masked text and not `cpf`, which still holds the value before this keystroke. A
    // complete, valid number puts the keyboard away.
    if (!validCpf(masked)) Keyboard.dismiss();
  };
  const openChat = () => {
    // The store gets the bare digits, without the mask, and gets them before the chat is pushed.
    dispatch(addCpf(digitsOf(cpf)));
    pushToChatbot();
  };

  return (
    <ZOVKeyboardAvoidingView keyboardVerticalOffset={keyboardOffsetCalculator()} style={styles.page}>
      <View>
        <ZOVText v4 medium accessibilityRole="header" textKey="chatbot-cpf:title" style={styles.title} />
        <ZOVText v4 textKey="chatbot-cpf:subtitle" style={styles.subtitle} />
      </View>
      <ZOVTextInput
        v4
        kind="cpf"
        label="common:cpf:uppercase"
        keyboardType="numeric"
        maxLength={WHOLE_CPF}
        value={cpf}
        onChangeText={change}
        invalidInput={cpf.length === WHOLE_CPF && !isValid}
        errorMessage="error:invalidcpf"
        onFocusColor={textColor}
        inputWithValueColor={textColor}
        invalidInputStyle={styles.invalid}
        containerStyle={styles.field}
      />
      <ZOVButton
        large
        text="chatbot-cpf:button"
        onPress={openChat}
        disabled={!isValid}
        containerStyle={styles.button}
      />
    </ZOVKeyboardAvoidingView>
  );
}

export const ChatbotCpfScreenConnected = withBaseScreen(ChatbotCpfScreen, {
  reportsOpening: true,
  topBar: { title: { text: 'chatbot:name' } },
  layout: { backgroundColor: 'white' },
});

const styles = createStyles({
  page: {
    flex: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    justifyContent: 'space-between',
    paddingTop: 16,
    paddingBottom: 24,
    paddingHorizontal: 24,
  },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  subtitle: { marginTop: 8, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  field: { maxHeight: 120 },
  invalid: { color: '$primaryFontColor' },
  button: { width: '100%', margin: 0 },
});
