/*
 * Lets the member edit an e-mail address or a phone number and hands the new value to the save
 * hook. The text is checked on confirm, and one that fails the check never reaches the hook. A
 * single outcome drives the field's error, the verified mark and the return to the profile, and an
 * edit clears it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';
import { digitsOf } from '@/utils/digitsOf';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import { TextField } from '../design-system/TextField';
import { useUser } from '../providers/UserProvider';
import { getCurrentVisit } from '../services/navigation';
import { type Outcome, useContactChange } from './changeProfile';
import { isEmail, isNewPhone } from './contactRules';

export const NOT_SAVED = 'Não foi possível alterar esta informação. Tente novamente zure tarde.';

interface Kind {
  readonly label: string;
  readonly notice: string;
  readonly rejected: string;
}
/**
 * With satisfies, each entry is checked against Kind while the literal keys survive, so the type
 * prop accepts just 'email' and 'phone'.
 */
const kinds = {
  email: {
    label: 'E-mail',
    notice: 'Ao alterar seu e-mail será necessária uma nova validação.',
    rejected: 'E-mail inválido ou já cadastrado. Tente novamente.',
  },
  phone: {
    label: 'Celular',
    notice: 'Ao alterar seu celular será necessária uma nova validação.',
    rejected: 'Celular inválido ou já cadastrado. Tente novamente.',
  },
} satisfies Record<string, Kind>;

/**
 * Compared with the text as shown, punctuation included: (11) 98765-4321 has 15 characters.
 */
const WHOLE_PHONE = 15;

interface ContactChangeProps {
  readonly type: keyof typeof kinds;
  /** Page name for analytics. */
  readonly page: string;
}

/** Form for a new e-mail address or phone number. */
export function ContactChange({ type, page }: ContactChangeProps) {
  const { Email_c = '', Phone_c = '' } = useUser().user;
  const { isFocused } = useNavigation();
  const { trackLogEvent } = useAnalytics();
  const save = useContactChange();
  // Initial value only, so a later change of the user doesn't overwrite what was typed. The phone
  // loses its first two characters, the 55 that confirm puts back: 5511987654321 starts as
  // 11987654321.
  const [text, setText] = useState(type === 'email' ? Email_c : Phone_c.slice(2));
  const [outcome, setOutcome] = useState<Outcome>();
  const [isBusy, setBusy] = useState(false);
  const { label, notice, rejected } = kinds[type];

  const change = (next: string) => {
    setText(next);
    setOutcome(undefined);
    if (type === 'phone' && next.length >= WHOLE_PHONE) Keyboard.dismiss();
  };

  const confirm = async () => {
    // Taken before the request, so that the navigation after it goes through the visit that was
    // current at the press.
    const visit = getCurrentVisit();
    trackLogEvent(page, 'clique:botao', 'confirmar-e-continuar');
    Keyboard.dismiss();
    const phone = `55${digitsOf(text)}`;
    // An unchanged value counts as rejected. The e-mail is compared exactly, and the phone with
    // its 55 in front, the form in which Phone_c is held.
    const isNew = type === 'email' ? isEmail(text) && text !== Email_c : isNewPhone(phone, Phone_c);
    // Returns before the busy state is set, so the button shows no loading and no request is made.
    if (!isNew) return setOutcome('rejected');
    setBusy(true);
    const result = await save(type === 'email' ? { email: text } : { phone });
    setBusy(false);
    setOutcome(result);
    // The focus is read after the request: a member who has left the form meanwhile isn't pulled
    // to the profile.
    return result === 'saved' && isFocused() && visit.navigate('Profile');
  };

  // Other outcomes, and none at all, give no message, which also keeps the field in its default
  // status.
  const message = outcome === 'rejected' ? rejected : outcome === 'failed' ? NOT_SAVED : undefined;
  return (
    <KeyboardRoom style={styles.page}>
      <View style={styles.field}>
        <TextField
          label={label}
          value={text}
          onChangeText={change}
          type={type === 'phone' ? 'cel-phone' : undefined}
          keyboardType={type === 'phone' ? 'number-pad' : 'email-address'}
          autoCapitalize="none"
          autoComplete={type === 'phone' ? 'tel' : 'email'}
          status={message ? 'error' : 'default'}
          message={message}
        />
        {outcome === 'saved' && (
          <Text bold type="cap1" colorName="successDark">
            VERIFICADO
          </Text>
        )}
      </View>
      <MessageBar text={notice} />
      <View style={styles.action}>
        <Button
          text="Confirmar e continuar"
          iconRight
          iconSource="chevron-right"
          loading={isBusy}
          onPress={() => void confirm()}
        />
      </View>
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  field: { gap: 4, padding: 16 },
  action: { flexGrow: 1, justifyContent: 'flex-end', padding: 16, paddingBottom: 24 },
});
