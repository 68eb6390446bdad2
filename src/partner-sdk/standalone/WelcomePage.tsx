/*
 * Offers two ways on, to the login page or to the home page, and shows the data policy dialog
 * while `useFirstPermissions` needs an answer. Both ways go through `leave`, which reports the
 * press, starts saving that the welcome was seen, and then navigates. Showing the page is also
 * what starts the permission requests, because the hook makes them in an effect on mount.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Illustrations } from '../design-system/images/Illustrations';
import { Link } from '../design-system/Link';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { FacebookModal } from '../home/FacebookModal';
import { navigate, resetTo } from '../services/navigation';
import { useFirstPermissions } from './useFirstPermissions';
import { useWelcome } from './WelcomeProvider';

/** Offers to sign in or continue as a visitor. Also opens when a visitor presses something for members only. */
export function WelcomePage() {
  const { width } = useWindowDimensions();
  const { trackLogEvent } = useAnalytics();
  const { setStorageFirstAccess } = useWelcome();
  const { isPolicyOpen, answerPolicy } = useFirstPermissions();

  // Builds a press handler, so calling it during rendering does nothing yet. Saving isn't awaited,
  // so slow or failing storage doesn't hold the member on this page. On later visits
  // `setStorageFirstAccess` returns without writing, because `firstAccess` is already false, and
  // the handler just reports and navigates.
  const leave = (label: string, go: () => void) => () => {
    trackLogEvent('onboarding/5', 'clique:botao', label);
    // If saving fails, the next start shows the welcome again.
    setStorageFirstAccess().catch(() => {});
    go();
  };
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Illustrations.onboardingFive width={width} height={(width * 316) / 360} />
      <Text type="h2" align="center" role="heading" style={styles.text}>
        Faça seu cadastro de graça e comece a juntar pontos.
      </Text>
      <View style={styles.ways}>
        <Button
          text="Entrar ou criar uma conta Orby"
          onPress={leave('entrar-criar-conta-orby', () => navigate('Login'))}
        />
        <Link text="Farei isso depois" onPress={leave('farei-isso-depois', () => resetTo('Home'))} />
      </View>
      <FacebookModal visibleFacebookPermission={isPolicyOpen} facebookPolicyAccept={answerPolicy} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: 32 },
  text: { marginTop: 16, paddingHorizontal: 24 },
  ways: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 32,
  },
});
