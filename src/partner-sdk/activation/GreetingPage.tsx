/*
 * Decides what a visitor sees on entering the programme, based on the status from useMemberLookup.
 * The lookup runs by itself once a member number is known, and again when the visitor asks to join
 * or retries after a failure. While it runs, and for active members, only a loader is shown; a
 * failure shows a retry button, and other states show the invitation. Joining leads to the
 * invitation code page, the registration form or an error page, depending on the fresh result and
 * the configuration.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { PageLoading } from '../components/PageLoading';
import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useAuth } from '../providers/AuthProvider';
import { useMain } from '../providers/MainProvider';
import { useParams } from '../providers/ParamsProvider';
import { useHelpCentre } from '../providers/useHelpCentre';
import { getCurrentVisit } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { HeaderOnboarding } from './HeaderOnboarding';
import { useMemberLookup } from './useMemberLookup';

/** First page of the programme: forwards active members, and invites others to join. */
export function GreetingPage() {
  const { status, lookUp } = useMemberLookup();
  const { memberNumberContext } = useMain();
  const { onGoBack } = useParams();
  const { loginSignup } = useAuth();
  const { analyticsRDEvent } = useAnalytics();
  const callRightNow = useHelpCentre();

  // Login starts alongside the page and isn't awaited. Its failure is swallowed here, which also
  // prevents an unhandled rejection, and the page goes on without it.
  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: '/orby/ativar' });
    loginSignup().catch(() => {});
  }, [analyticsRDEvent, loginSignup]);

  // The member number may arrive after the first render, so the lookup waits for it and runs again
  // if it changes. The result is dropped here because the page follows status.
  useEffect(() => {
    if (memberNumberContext) void lookUp();
  }, [memberNumberContext, lookUp]);

  // A ref, since the configuration may arrive during the lookup.
  const { MGMEnabledEmb } = useApiConfig().config;
  // Starts as false, so until the configuration has arrived, joining leads straight to the form.
  const takesInvitations = useRef(false);
  useEffect(() => {
    takesInvitations.current = !!MGMEnabledEmb;
  }, [MGMEnabledEmb]);

  const join = async () => {
    reportClick('onboarding_orby', 'ativar_conta');
    // The status may have changed since the page opened.
    const { navigate } = getCurrentVisit();
    // navigate was taken before this await, so it stays tied to the visit in which the button was
    // pressed.
    const found = await lookUp();
    // The ref is read after the lookup: if MGMEnabledEmb turned true in the meantime, the customer
    // still gets the code page. Results other than these two navigate nowhere from here; the page
    // then shows whatever status calls for.
    if (found === 'mayJoin') navigate(takesInvitations.current ? 'CodeVerification' : 'RegisterForm');
    else if (found === 'refused') navigate('ErrorStatus');
  };
  // join, declared above, may use this constant because it runs on a press, after the render has
  // set it.
  const reportClick = (eventCategory: string, eventLabel: string) =>
    analyticsRDEvent('interaction', { eventCategory, eventAction: 'clicou', eventLabel });
  const help = () => {
    reportClick('zure_informacoes', 'faq');
    callRightNow();
  };

  // Replaces the header and the invitation too. GreetingPage itself stays mounted, so a join that
  // is waiting for its lookup still finishes.
  if (status === 'looking' || status === 'active') {
    return <PageLoading onGoBack={onGoBack} />;
  }
  return (
    <View style={styles.page}>
      <HeaderOnboarding />
      {status === 'failed' ? (
        <View style={styles.failed}>
          <ErrorApi
            subtitle="Estamos com instabilidade em nossos sistemas da Orby, tente carregar novamente."
            hasButton
            buttonTitle="Tentar novamente"
            buttonAction={lookUp}
          />
        </View>
      ) : (
        <Invitation onJoin={join} onHelp={help} />
      )}
    </View>
  );
}

/**
 * join is async, but the void return type accepts it; nobody awaits its promise.
 */
interface InvitationProps {
  readonly onJoin: () => void;
  readonly onHelp: () => void;
}

/**
 * Shows the benefits and the join button. It holds no state: presses go up to GreetingPage, which
 * does the reporting and navigation.
 */
function Invitation({ onJoin, onHelp }: InvitationProps) {
  const { partnerFriendlyName } = useParams();
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <View style={styles.band}>
        <Images.OnboardingIllustration width={ValuePx(210)} height={ValuePx(168)} />
      </View>
      <Text bold type="largeText" colorName="grey5" role="heading" style={styles.title}>
        Conheça a{'\n'}
        <Text bold type="largeText" colorName="primary">
          plataforma Orby
        </Text>
      </Text>
      <View style={styles.steps}>
        <Step
          drawing="WalletOrby"
          label="Junte pontos orby"
          caption={`As suas compras ${partnerFriendlyName} e nos outros parceiros valem pontos orby.`}
        />
        <Step
          drawing="GiftOrby"
          label="Troque orby por prêmios"
          caption="Muitos parceiros e diversos prêmios para você usar seus pontos orby."
        />
        <Step
          drawing="PhoneOrby"
          label="A Orby onde você quiser"
          caption="Você pode acessar a Orby pelo site, aqui mesmo ou baixar o app Orby para uma experiência completa."
        />
      </View>
      <View style={styles.action}>
        <Button text="Ativar minha conta Orby" onPress={onJoin} />
      </View>
      <MessageBar
        icon="question-circle"
        iconColor={OrbyThemeDefault.colorsOrby.greys.grey5}
        iconSize={20}
        showIconNavigation
        text="Precisa de ajuda? <br>Acesse Perguntas Frequentes"
        onPress={onHelp}
      />
    </ScrollView>
  );
}

interface StepProps {
  /**
   * Each name must be a key of Images, since Step looks the drawing up by it.
   */
  readonly drawing: 'WalletOrby' | 'GiftOrby' | 'PhoneOrby';
  readonly label: string;
  readonly caption: string;
}

function Step({ drawing, label, caption }: StepProps) {
  // The capital letter matters: JSX treats a lower-case tag as a built-in element, not as this
  // variable.
  const Drawing = Images[drawing];
  return (
    <View style={styles.step}>
      <Drawing width={ValuePx(48)} height={ValuePx(48)} />
      <View style={styles.words}>
        <Text type="h4">{label}</Text>
        <Text type="body2" colorName="grey5">
          {caption}
        </Text>
      </View>
    </View>
  );
}

const { backgrounds } = OrbyThemeDefault.colorsOrby;

/**
 * content and action both grow, so on a tall screen the button moves down towards the help bar,
 * while on a small one the page scrolls. The band aligns its drawing to the bottom and leaves the
 * spare height above it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  failed: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  content: { flexGrow: 1 },
  band: { height: ValuePx(176), alignItems: 'center', justifyContent: 'flex-end', backgroundColor: backgrounds.sky },
  title: { marginVertical: 20, paddingHorizontal: 16 },
  steps: { gap: 20, paddingHorizontal: 16 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1 },
  action: { flexGrow: 1, justifyContent: 'flex-end', paddingHorizontal: 16, paddingTop: 24, paddingBottom: 16 },
});
