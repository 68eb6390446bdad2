/*
 * Shows the page between the app and the bank's sign-in, with one button to go on. Pressing it
 * reports the choice and dispatches a request; the login saga then fetches the address and opens
 * it. The screen follows the login state: isLeaving drives the button's spinner, and isLogged
 * sends the customer home.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { images } from '#images';
import { NurOpenBankingAnalytics } from '@/analytics/events/NurOpenBankingAnalytics';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVImage } from '@/components/media/ZOVImage';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { fetchUriToLogin } from '../actions';

/**
 * Builds a text key: key('title:first') gives 'login:pre-login:title:first'.
 */
const key = (name: string) => `login:pre-login:${name}`;

/** Explains the sign-in before the bank's page opens. */
function InfoLogin() {
  const dispatch = useAppDispatch();
  const { isLeaving, isLogged } = useAppSelector(({ openBankingLogin }) => openBankingLogin);

  // Runs on mount as well, so a customer who already has a session doesn't stay here. It also
  // covers a session found by a check while the screen is open.
  useEffect(() => {
    if (isLogged) replaceToHome();
  }, [isLogged]);

  const proceed = () => {
    NurOpenBankingAnalytics.interactionOpenBanking({ action: 'login:itau', label: 'continuar' });
    // Returns at once. isLeaving is lowered on success as well as on failure, so a customer who
    // comes back from the bank without signing in can press the button again.
    dispatch(fetchUriToLogin());
  };
  return (
    <ZOVScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.words}>
        <View accessible accessibilityRole="header">
          <ZOVText v4 semiBold textKey={key('title:first')} style={styles.title} />
          <ZOVText v4 semiBold textKey={key('title:second')} style={styles.title} />
        </View>
        <View style={styles.row}>
          <ZOVIcon name="lampIdea" size={40} style={styles.icon} />
          <View style={styles.texts}>
            <ZOVText v4 textKey={key('content:first')} style={[styles.text, styles.strong]} />
            <ZOVText v4 textKey={key('content:second')} style={styles.text} />
          </View>
        </View>
        <ZOVButton
          large
          text={key('button:continue')}
          loading={isLeaving}
          onPress={proceed}
          containerStyle={styles.button}
        />
      </View>
      <ZOVImage source={images.OPEN_BANKING_PRE_LOGIN_BANNER} resizeMode="contain" style={styles.picture} />
    </ZOVScrollView>
  );
}

/**
 * The wrapper supplies the screen's frame without a tab bar and is given the name under which the
 * opening is reported.
 */
export const InfoLoginScreenConnected = withBaseScreen(InfoLogin, {
  layout: { hasTabBar: false },
  reportsOpening: { screenName: 'cartoes:gestao:onboarding', pageType: 'cartoes' },
});

/**
 * The picture's height follows from its width: at the maximum of 600 it is 600 × 270 / 320, about
 * 506.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$secondaryBackgroundColor' },
  content: { flexGrow: 1, justifyContent: 'space-between', alignItems: 'center' },
  words: { width: '100%', maxWidth: 600, padding: 16, paddingTop: 32 },
  title: { fontSize: 24, lineHeight: 32, color: '$primaryDarkColorV2Colors' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginVertical: 24 },
  icon: { color: '$primaryColorV2Colors' },
  texts: { flex: 1, gap: 8 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  strong: { color: '$graphiteV2Colors' },
  button: { margin: 0 },
  picture: { width: '100%', maxWidth: 600, aspectRatio: 320 / 270 },
});
