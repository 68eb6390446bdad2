/*
 * Lets the member replace the postal code in two steps: the code is first looked up through the
 * API, and only a known one is written to the user with `changeUser`. Typing runs `check`, which
 * fills `field`, and that state drives both the message under the input and whether the button
 * works. A successful save sets `isSaved`, which shows an overlay and starts the timer that leads
 * back to the account menu.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';
import { digitsOf } from '@/utils/digitsOf';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { Icon } from '../design-system/icons/Icon';
import { Text } from '../design-system/Text';
import { TextField } from '../design-system/TextField';
import { OrbyThemeDefault } from '../design-system/theme';
import { useUser } from '../providers/UserProvider';
import { apiClient } from '../services/clients';
import { goBack, goBackOrHome, getCurrentVisit } from '../services/navigation';
import { NOT_SAVED } from './ContactChange';
import { isValidCep } from './isValidCep';

const PAGE = 'minha-conta/enderecos';
/**
 * Counts the hyphen: eight digits written as "00000-000" make nine characters.
 */
const CEP_LENGTH = 9;
const SAVED_MS = 2000;
const start = { status: 'default', message: '' } as const;

/** Changes the member's postal code; only in the standalone app. */
export function AddressPage() {
  const { user, changeUser } = useUser();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const isFocused = useIsFocused();
  // The stored code is only the starting value; a later change of `user` doesn't overwrite what is
  // in the field.
  const [postalCode, setPostalCode] = useState(user.PostalCode ?? '');
  const [field, setField] = useState<{ status: 'default' | 'success' | 'error'; message: string }>(start);
  const [isSaving, setSaving] = useState(false);
  const [isSaved, setSaved] = useState(false);
  const isComplete = postalCode.length >= CEP_LENGTH;

  useEffect(() => trackScreenView('page_view', PAGE), [trackScreenView]);
  // Keeps the overlay up for `SAVED_MS`, two seconds, then hides it and navigates. The cleanup
  // cancels the timer if the page unmounts first, so a member who has already left isn't moved
  // again.
  useEffect(() => {
    if (!isSaved) return undefined;
    const visit = getCurrentVisit();
    const timer = setTimeout(() => {
      setSaved(false);
      visit.navigate('MyAccount');
    }, SAVED_MS);
    return () => clearTimeout(timer);
  }, [isSaved]);

  // `isValidCep` reports through the callback, and its verdict ends up in `field`. The stored code
  // is passed along for the check, as an empty string when there is none.
  const check = (text: string) =>
    isValidCep(text, user.PostalCode ?? '', (message, isError) =>
      setField({ message, status: isError ? 'error' : 'success' }),
    );
  const change = (text: string) => {
    setPostalCode(text);
    if (text.length >= CEP_LENGTH) Keyboard.dismiss();
    // Takes `text` rather than `postalCode`, which still holds the previous value until the next
    // render.
    check(text);
  };

  const save = async () => {
    // Taken before the first `await`, so that a failure is shown through the visit in which the
    // save began.
    const visit = getCurrentVisit();
    // The API gets digits only: "12345-678" is sent as "12345678".
    const digits = digitsOf(postalCode);
    trackLogEvent(PAGE, 'clique:botao', 'salvar-alteracao');
    setSaving(true);
    check(postalCode);
    try {
      const { data } = await apiClient.get<{ readonly PostalCode?: string } | undefined>(`postalCode/${digits}`);
      // An answer without a postal code means that the code is unknown, so the user isn't changed.
      // This message also disables the button, until `field` changes again.
      if (!data?.PostalCode) setField({ status: 'error', message: 'CEP não encontrado.' });
      else {
        const result = await changeUser({ PostalCode: digits });
        // Only a result of exactly `true` brings up the overlay. A falsy one shows `NOT_SAVED`,
        // the one error that leaves the button enabled for another try.
        setSaved(result === true);
        if (!result) setField({ status: 'error', message: NOT_SAVED });
      }
    } catch {
      // Reached when either the lookup or `changeUser` rejects. Unlike an unknown code, this
      // leaves the form for an error screen, whose retry action goes back here.
      visit.navigate('GenericError', {
        tryAgain: goBack,
        title: 'Ops! Algo deu errado',
        message: NOT_SAVED,
        tag: true,
        contentEventCategory: 'minha-conta',
      });
    }
    // Runs after success and failure alike, since the `catch` doesn't rethrow; otherwise the
    // button would go on showing its loading state.
    setSaving(false);
  };

  const leave = () => {
    trackLogEvent(PAGE, 'clique:botao', 'voltar');
    goBackOrHome();
  };
  return (
    <View style={styles.page}>
      <Header titleCenter="Endereços" iconLeft={{ iconSource: 'chevron-left', onPress: leave }} />
      <KeyboardRoom style={styles.content}>
        {isFocused && (
          <TextField
            autoFocus
            label="CEP"
            type="zip-code"
            value={postalCode}
            onChangeText={change}
            status={field.status}
            message={field.message || undefined}
          />
        )}
        <View style={styles.action}>
          <Button
            text="Salvar alteração"
            buttonBackgroundColor="green"
            iconLeft={isComplete}
            iconSource="check-circle"
            // After a failed save the same value may be sent again.
            disabled={!isComplete || (field.status === 'error' && field.message !== NOT_SAVED)}
            loading={isSaving}
            onPress={() => void save()}
          />
        </View>
      </KeyboardRoom>
      {isSaved && <Saved />}
    </View>
  );
}

const { backgrounds, status } = OrbyThemeDefault.colorsOrby;

/**
 * Covers the whole page through the absolutely positioned layer, and its alert role lets screen
 * readers announce the result. `styles` is defined further down, which works because it is read
 * only when this renders.
 */
const Saved = () => (
  <View role="alert" style={styles.layer}>
    <View style={styles.square}>
      <Icon source="check-circle" size={64} color={status.success} />
      <Text type="h4">Salvo!</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { flex: 1, padding: 16 },
  action: { flexGrow: 1, justifyContent: 'flex-end', paddingBottom: 8 },
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  square: {
    width: 184,
    height: 184,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    borderRadius: 8,
    backgroundColor: backgrounds.lightDefault,
  },
});
