/*
 * Offers the logout from the bank as a menu button in the top bar. A press opens a small menu, its
 * entry opens a question, and confirming there runs `signOut`. One state value drives both popups,
 * so the flow moves from menu to question by changing it. The session in the store is ended only
 * after the service call has succeeded.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { NurOpenBankingAnalytics } from '@/analytics/events/NurOpenBankingAnalytics';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ToastrService } from '@/core/app/ToastrService';
import { getText } from '@/core/getText';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { useAppDispatch } from '@/core/state';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { sessionEnded } from '../actions';
import { NurOpenBankingService } from '../NurOpenBankingService';

/**
 * Serves as the menu entry's text and label and as the question's title and label, so the two
 * steps carry the same words.
 */
const OPTION = 'home:logout:option';
const service = new NurOpenBankingService();

/** Menu on the card's home that ends the session at the bank. */
export function LogoutOpenBanking() {
  const dispatch = useAppDispatch();
  // Holds the popup that is open, or undefined for none. A single value instead of two flags means
  // that the menu and the question can't both be visible.
  const [shown, setShown] = useState<'menu' | 'question'>();
  const [isBusy, setBusy] = useState(false);
  const close = () => setShown(undefined);
  const buttonStyle = useHasLargeText() ? styles.whole : styles.half;

  // Reports the choice first, so the event is sent even if the request then fails. The order after
  // that matters: the service call, then the store, then the navigation.
  const signOut = async () => {
    NurOpenBankingAnalytics.interactionOpenBanking({ action: 'logout', label: 'excluir' });
    // Makes the confirming button show its loading state while the request runs.
    setBusy(true);
    try {
      await service.logoutUser();
    } catch {
      // On failure the question closes before the message is shown, and the customer stays on the
      // card's home with the store's session untouched.
      close();
      ToastrService.show('home:logout:error');
      // Leaves before `sessionEnded` is dispatched. The `finally` block still runs on this path,
      // so the loading state is cleared after a failure too.
      return;
    } finally {
      setBusy(false);
    }
    // Reached only when `logoutUser` resolved. The store learns of the ended session before the
    // navigation, so the home that replaces this screen doesn't start from a signed-in state.
    dispatch(sessionEnded());
    replaceToHome();
  };

  return (
    <>
      <ZOVTouchable
        accessibilityLabel="accessibility:menu"
        accessibilityState={{ expanded: shown === 'menu' }}
        onPress={() => setShown('menu')}
        style={styles.trigger}
      >
        <ZOVIcon name="moreVertical" size={20} style={styles.icon} />
      </ZOVTouchable>
      <ZOVModal
        isVisible={shown === 'menu'}
        animationIn="fadeInLeftwards"
        backOpacity={0.3}
        onBackdropPress={close}
        accessibilityLabel={getText('accessibility:menu')}
        style={styles.layer}
      >
        <ZOVCard float style={styles.menu}>
          <ZOVTouchable accessibilityLabel={OPTION} onPress={() => setShown('question')} style={styles.entry}>
            <ZOVText v4 medium accessible={false} textKey={OPTION} style={styles.text} />
          </ZOVTouchable>
        </ZOVCard>
      </ZOVModal>
      <ZOVModal
        isVisible={shown === 'question'}
        backOpacity={0.5}
        onRequestClose={close}
        accessibilityLabel={getText(OPTION)}
      >
        <View style={styles.box}>
          {/* Scrolls large text, so that the buttons stay on screen. */}
          <ScrollView style={styles.words} contentContainerStyle={styles.gap}>
            <ZOVText v4 semiBold accessibilityRole="header" textKey={OPTION} style={styles.title} />
            <ZOVText v4 textKey="home:logout:warning" style={styles.text} />
          </ScrollView>
          <View style={styles.buttons}>
            <ZOVButton secondary large text="common:goback" onPress={close} containerStyle={buttonStyle} />
            <ZOVButton
              large
              text="common:finish"
              loading={isBusy}
              onPress={() => void signOut()}
              containerStyle={buttonStyle}
            />
          </View>
        </View>
      </ZOVModal>
    </>
  );
}

/**
 * `layer` pushes the menu to the top right corner, with 56 of margin above it to clear the top
 * bar. In the question, `box` may shrink and `words` doesn't grow, so short text keeps the box
 * small and long text scrolls inside it.
 */
const styles = createStyles({
  trigger: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$topBar.textColor' },
  layer: { justifyContent: 'flex-start', alignItems: 'flex-end', margin: 8, marginTop: 56 },
  menu: { padding: 0 },
  entry: { minHeight: 48, paddingHorizontal: 16, justifyContent: 'center' },
  words: { flexGrow: 0 },
  gap: { gap: 8 },
  box: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    padding: 16,
    gap: 8,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
  },
  title: { fontSize: 18, lineHeight: 28, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 16 },
  half: { flex: 1, margin: 0 },
  whole: { width: '100%', margin: 0 },
});
