/*
 * Lets a joining customer enter an invitation code or go on without one. A typed code is looked up
 * at the back-end; if its owner may still invite, the code and the owner's member number go into
 * the shared record of the new member, and the registration form opens after a short success
 * message. Refusals and failures appear as feedback under the field, and the customer stays on the
 * page.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';
import { delay } from '@/utils/delay';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import type { Status } from '../design-system/fields/FieldMessage';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { TextField } from '../design-system/TextField';
import { OrbyThemeDefault } from '../design-system/theme';
import { HttpError } from '../services/client';
import { apiClient } from '../services/clients';
import { navigate, getCurrentVisit } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { HeaderOnboarding } from './HeaderOnboarding';
import { useMemberEmbedded } from './MemberEmbeddedProvider';
import { useSingleFlight } from './useSingleFlight';

interface Inviter {
  /** "N" while the member may invite further friends. */
  readonly MGMLimitHit_c?: 'N' | 'Y';
  readonly MemberNumber?: string;
}

const SHOW_SUCCESS_MS = 1200;
/**
 * The explicit type keeps status as wide as Status. useState infers its type from this constant,
 * so without it the 'error' and 'success' feedback wouldn't fit.
 */
const optional: { readonly status: Status; readonly message: string } = {
  status: 'default',
  message: 'Não obrigatório',
};

/**
 * Resolves to the inviter's member number, or undefined if the code can't be used. An item with
 * flag 'N' and number '42' gives '42'; flag 'Y', a missing flag, an empty list or an empty body
 * all give undefined. Request errors pass through to verify.
 */
async function findInviter(code: string) {
  const { data } = await apiClient.get<{ readonly items?: readonly Inviter[] } | undefined>(
    `members/mgm/${encodeURIComponent(code)}`,
  );
  const inviter = data?.items?.[0];
  return inviter?.MGMLimitHit_c === 'N' ? inviter.MemberNumber : undefined;
}

/** Asks for the code of the member who invited the customer. */
export function CodeVerificationPage() {
  const { analyticsRDEvent } = useAnalytics();
  const { setMember } = useMemberEmbedded();
  const navigation = useNavigation();
  const [code, setCode] = useState('');
  const [feedback, setFeedback] = useState(optional);
  const [isLoading, run] = useSingleFlight();

  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: '/orby/cadastro/validacao-celular' });
  }, [analyticsRDEvent]);

  // Any edit takes back the last verdict, since it belonged to the previous text.
  const type = (text: string) => {
    setCode(text);
    setFeedback(optional);
  };

  async function verify() {
    // Taken before the first await, so the navigation at the end belongs to the visit in which the
    // check began.
    const visit = getCurrentVisit();
    try {
      const mgmReferralCode = await findInviter(code);
      if (!mgmReferralCode) {
        setFeedback({ status: 'error', message: 'Código inválido' });
        return;
      }
      // setMember replaces the whole record, so the update spreads the earlier fields to keep
      // them.
      setMember((member) => ({ ...member, mgmCode: code, mgmReferralCode }));
      setFeedback({ status: 'success', message: 'Código válido' });
      await delay(SHOW_SUCCESS_MS);
      // The customer may have left during the delay; without this test the form would open over
      // another page.
      if (navigation.isFocused()) visit.navigate('RegisterForm');
    } catch (error) {
      // A status below 500, such as 404, blames the code. A 503, or an error that isn't an
      // HttpError, such as a lost connection, asks for another try instead.
      const isKnown = error instanceof HttpError && error.status < 500;
      const message = isKnown ? 'Código inválido' : 'Não foi possível verificar o código. Tente novamente.';
      setFeedback({ status: 'error', message });
    }
  }
  // Serves both the button and the keyboard's submit key. An empty code skips the lookup.
  const proceed = () => (code ? void run(verify) : navigate('RegisterForm'));

  return (
    <KeyboardRoom style={styles.page}>
      <HeaderOnboarding />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        style={styles.room}
        contentContainerStyle={styles.content}
      >
        <View style={styles.drawing}>
          <Images.OnboardingIllustration width={ValuePx(270)} height={ValuePx(216)} />
        </View>
        <Text bold type="h3" colorName="secondary" role="heading">
          Alguém te indicou para fazer parte da Orby?
        </Text>
        <Text style={styles.subtitle}>Se você tem um código de indicação, a hora de usá-lo é agora!</Text>
        <TextField
          label="Código de indicação"
          placeholder="Digite aqui"
          autoCapitalize="characters"
          autoCorrect={false}
          value={code}
          onChangeText={type}
          onSubmitEditing={proceed}
          editable={!isLoading}
          {...feedback}
        />
        <View style={styles.action}>
          <Button
            text={code ? 'Continuar com a ativação' : 'Continuar sem código'}
            iconRight
            iconSource="chevron-right"
            loading={isLoading}
            onPress={proceed}
          />
        </View>
      </ScrollView>
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  room: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 24 },
  drawing: { alignItems: 'center', marginBottom: 16 },
  subtitle: { marginTop: 8, marginBottom: 28 },
  action: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 24 },
});
