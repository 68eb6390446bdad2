/*
 * Takes the six-digit code for an operation held up by the fraud check. MfaPage keys CodePage by
 * transaction, so a new transaction starts with an empty field and a fresh check. CodePage keeps
 * only the typed digits; useCodeCheck supplies validation, resending, the countdown and the busy
 * and error states that the page draws. The origin of the operation decides which header is used
 * and whether the redemption analytics are sent.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';
import { useKeyboardHeight } from '@/platform/keyboard/useKeyboardHeight';
import { digitsOf } from '@/utils/digitsOf';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { LoadingSticks } from '../components/LoadingSticks';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { Images } from '../design-system/images/Images';
import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import { TextField } from '../design-system/TextField';
import { OrbyThemeDefault } from '../design-system/theme';
import type { MfaParams } from '../navigation/Area';
import { useParams } from '../providers/ParamsProvider';
import { useHelpCentre } from '../providers/useHelpCentre';
import { navigate, type PageProps } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { HeaderOnboarding } from './HeaderOnboarding';
import { ResendLine } from './ResendLine';
import { useBlockBackButton } from './useBlockBackButton';
import { useCodeCheck } from './useCodeCheck';

/**
 * Adds this page to the shared route map by declaration merging, which gives PageProps<'Mfa'> its
 * type. The page may be opened without parameters, hence the default of {} in MfaPage.
 */
declare module '../services/navigation' {
  interface RouteParams {
    Mfa: MfaParams | undefined;
  }
}

/**
 * Sets the field's limit, the moment the keyboard closes and when the button is enabled. The
 * field's placeholder and accessibility label spell out the 6 themselves, so change them too.
 */
const CODE_LENGTH = 6;
const PAGE = 'confirmar-troca-mfa';

/** Asks for the code that was sent to the member's phone, and continues the operation that required it. */
export function MfaPage({ route: { params = {} } }: PageProps<'Mfa'>) {
  // A new operation resets the page.
  return <CodePage key={params.fraudInfo?.transactionID} params={params} />;
}

function CodePage({ params }: { readonly params: MfaParams }) {
  const origin = params.fraudInfo?.fraudValidationOrigin;
  const check = useCodeCheck(params);
  const [code, setCode] = useState('');
  // While the keyboard is open the resend line and the help bar are hidden, which leaves more room
  // for the field and the button.
  const isTyping = useKeyboardHeight() > 0;
  const { trackScreenView, trackLogEvent, analyticsRDEvent } = useAnalytics();
  const callRightNow = useHelpCentre();

  useEffect(() => {
    if (origin === 'redemption') trackScreenView('page_view', PAGE);
  }, [origin, trackScreenView]);

  const reportPress = (kind: 'botao' | 'link', label: string) => {
    if (origin === 'redemption') trackLogEvent(PAGE, `clique:${kind}`, label);
  };
  // Keeps digits only: "123-45" becomes "12345", one short, so the button stays disabled. The
  // sixth digit closes the keyboard but doesn't submit. Each edit also clears the error of the
  // previous attempt.
  const type = (text: string) => {
    const digits = digitsOf(text);
    check.resetError();
    setCode(digits);
    if (digits.length === CODE_LENGTH) Keyboard.dismiss();
  };
  const validate = async () => {
    reportPress('botao', 'validar-e-continuar');
    analyticsRDEvent('interaction', [
      { eventCategory: 'cadastro_orby', eventAction: 'preencheu', eventLabel: 'validar_celular' },
      { eventCategory: 'cadastro_orby', eventAction: 'clicou', eventLabel: 'validar_celular' },
    ]);
    await check.validate(code);
    // Empties the field once the check is over, ready for another try. It calls setCode rather
    // than type, because type would also reset the error that the check may just have set.
    setCode('');
  };
  const requestNewCode = () => {
    reportPress('link', 'reenviar-codigo');
    analyticsRDEvent('interaction', {
      eventCategory: 'cadastro_orby',
      eventAction: 'clicou',
      eventLabel: 'reenviar_codigo',
    });
    check.resetError();
    // The resend function itself travels as a route parameter, so the ResendCode page acts on the
    // check held by this page. Functions can't be serialised, so these parameters wouldn't survive
    // saving and restoring the navigation state.
    navigate('ResendCode', { resendCode: check.resend, origin });
  };
  const help = () => {
    reportPress('botao', 'precisa-de-ajuda');
    analyticsRDEvent('interaction', {
      eventCategory: 'zure_informacoes',
      eventAction: 'clicou',
      eventLabel: 'contato',
    });
    callRightNow();
  };

  // While the check is busy the whole form is unmounted. The typed code survives because it lives
  // in CodePage, not in the field. Of the two headers just one is mounted, and either gets
  // isSending to hold back navigation during the request.
  return (
    <KeyboardRoom style={styles.page}>
      {origin === 'regulation' ? (
        <HeaderOnboarding isCreating={check.isSending} />
      ) : (
        <BackHeader isSending={check.isSending} />
      )}
      {check.isBusy ? (
        <LoadingSticks />
      ) : (
        <ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          style={styles.room}
          contentContainerStyle={styles.content}
        >
          <View style={styles.drawing}>
            <Images.PhoneCodeOrby width={ValuePx(270)} height={ValuePx(216)} />
          </View>
          <Text bold type="h3" align="center" colorName="secondary" role="heading" style={styles.title}>
            Você recebeu um código para validar seu celular
          </Text>
          <View style={styles.sides}>
            <TextField
              noField
              placeholder="Digite o código de 6 dígitos"
              accessibilityLabel="Código de 6 dígitos"
              keyboardType="number-pad"
              autoComplete="one-time-code"
              maxLength={CODE_LENGTH}
              value={code}
              onChangeText={type}
              status={check.isWrong ? 'error' : 'default'}
              message="Código inválido, tente novamente."
            />
            {!isTyping && <ResendLine secondsLeft={check.secondsLeft} onPress={requestNewCode} />}
          </View>
          <View style={styles.action}>
            <Button text="Validar e continuar" disabled={code.length < CODE_LENGTH} onPress={validate} />
          </View>
          {!isTyping && (
            <MessageBar
              icon="question-circle"
              iconColor={OrbyThemeDefault.colorsOrby.greys.grey5}
              iconSize={20}
              showIconNavigation
              text="Precisa de ajuda? <br>Entre em contato com a Orby"
              onPress={help}
            />
          )}
        </ScrollView>
      )}
    </KeyboardRoom>
  );
}

/**
 * Header for operations other than 'regulation'. Back returns to the previous page, or leaves
 * through onGoBack if there is no history, as when this page was opened first. The icon and
 * useBlockBackButton take the same flag, so both ways back are blocked together.
 */
function BackHeader({ isSending }: { readonly isSending: boolean }) {
  const { onGoBack } = useParams();
  const navigation = useNavigation();
  useBlockBackButton(isSending);
  const back = () => (navigation.canGoBack() ? navigation.goBack() : onGoBack());
  return <Header iconLeft={{ iconSource: 'chevron-left', disabled: isSending, onPress: back }} />;
}

/**
 * As content and action grow, the button sits low on tall screens, and the form scrolls on short
 * ones.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  room: { flex: 1 },
  content: { flexGrow: 1 },
  drawing: { alignSelf: 'center', marginBottom: 16 },
  title: { marginHorizontal: 40, marginBottom: 24 },
  sides: { paddingHorizontal: 16 },
  action: { flexGrow: 1, justifyContent: 'flex-end', paddingHorizontal: 16, paddingTop: 24, paddingBottom: 16 },
});
