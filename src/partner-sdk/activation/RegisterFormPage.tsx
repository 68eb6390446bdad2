/*
 * Shows the customer's data under a CPF that can't be edited, and submits it once confirmed. The
 * state lives in `useRegistration`: the page looks up values and feedback by field name, hands
 * each edit to `type` and ends with `submit`. `registrationFields` decides which inputs appear, in
 * what order and under which analytics names. Too many attempts replace the form with an error
 * whose button and back press both call `onGoBack`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';
import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { Button } from '../design-system/Button';
import { Text } from '../design-system/Text';
import { TextField } from '../design-system/TextField';
import { OrbyThemeDefault } from '../design-system/theme';
import { useParams } from '../providers/ParamsProvider';
import { HeaderOnboarding } from './HeaderOnboarding';
import { registrationFields } from './registrationFields';
import { useRegistration } from './useRegistration';

const event = (eventAction: string, eventLabel: string) => ({
  eventCategory: 'cadastro_orby',
  eventAction,
  eventLabel,
});

/** Asks the customer to confirm the data for the new account. */
export function RegisterFormPage() {
  const { cpf, values, feedback, hasTooManyAttempts, isSubmitting, type, submit } = useRegistration();
  const { analyticsRDEvent } = useAnalytics();

  // Comes before the check on `values`, so the error shows even if the data never arrived. Both
  // early returns must stay below the hooks, whose order React needs to be the same in each
  // render.
  if (hasTooManyAttempts) return <TooManyAttempts />;
  if (!values) {
    return (
      <View style={styles.page}>
        <HeaderOnboarding />
        <LoadingSticks />
      </View>
    );
  }
  const confirm = () => {
    // Fields with an empty value are left out; the rest keep the order of `registrationFields`.
    const filled = registrationFields.filter(({ name }) => values[name]).map((field) => field.event);
    if (values.dateOfBirthday) analyticsRDEvent('interaction', event('preencheu', 'data_nascimento'));
    // The date of birth has just been reported on its own, so it is removed here to avoid counting
    // it twice. If a name, the date and an e-mail are filled in, one single event goes out,
    // followed by an array of two.
    const others = filled.filter((name) => name !== 'data_nascimento').map((name) => event('preencheu', name));
    analyticsRDEvent('interaction', others);
    analyticsRDEvent('interaction', event('clicou', 'confirmar_e_continuar'));
    // The reports above go out before the submission, so they count attempts whatever their
    // outcome.
    void submit();
  };
  // `check` and `event` are taken out of each field before the spread, which keeps them from
  // reaching `TextField` as props. The feedback is spread after the field's own props and
  // therefore wins where both set the same one.
  return (
    <KeyboardRoom style={styles.page}>
      <HeaderOnboarding />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        style={styles.room}
        contentContainerStyle={styles.content}
      >
        <Text bold type="h3" colorName="secondary" role="heading" style={styles.title}>
          Confira os seus dados para ativar sua conta Orby.
        </Text>
        <TextField label="CPF" type="cpf" value={cpf} editable={false} />
        {registrationFields.map(({ name, check: _check, event: _event, ...field }) => (
          <TextField
            key={name}
            {...field}
            value={values[name]}
            onChangeText={(text) => type(name, text)}
            {...feedback[name]}
            editable={!isSubmitting}
          />
        ))}
        <View style={styles.action}>
          <Button
            text="Confirmar e continuar"
            iconRight
            iconSource="chevron-right"
            loading={isSubmitting}
            onPress={confirm}
          />
        </View>
      </ScrollView>
    </KeyboardRoom>
  );
}

/**
 * A component of its own because hooks can't be called conditionally: the back press is taken over
 * only while this error is mounted.
 */
function TooManyAttempts() {
  const { onGoBack } = useParams();
  useBackPress(onGoBack);
  return (
    <View style={[styles.page, styles.over]}>
      <ErrorApi
        title="Erro inesperado 😵"
        subtitle="Não conseguimos concluir seu cadastro, por favor tente novamente zure tarde."
        hasButton
        buttonTitle="Ok"
        buttonAction={onGoBack}
      />
    </View>
  );
}

/**
 * `content` and `action` both grow, which pushes the button to the bottom of a tall screen; on a
 * short one it scrolls along with the fields.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  over: { justifyContent: 'center', paddingHorizontal: 16 },
  room: { flex: 1 },
  content: { flexGrow: 1, gap: 20, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  title: { marginBottom: 8 },
  action: { flexGrow: 1, justifyContent: 'flex-end' },
});
