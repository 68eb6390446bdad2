/*
 * Shows the foot of a page for visitors: an invitation to log in or register, and a bar that opens
 * the help centre. Both presses act first and then log an analytics event whose name ends in
 * suffix, so the same foot can be told apart on different pages; the default gives
 * "clique:card:home".
 */
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { footRoom } from '../design-system/footRoom';
import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useHelpCentre } from '../providers/useHelpCentre';
import { useUser } from '../providers/UserProvider';
import { navigate } from '../services/navigation';
import { clearBalance } from '../store/balance';
import { useOrbyDispatch } from '../store/hooks';

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

interface VisitorFootProps {
  /**
   * Replaces only the visible text of the bar; its accessibility label is fixed.
   */
  readonly help?: string;
  /** Appended to the names of analytics events. */
  readonly suffix?: string;
}

/** Invites visitors to create an account. */
export function VisitorFoot({ help = 'Precisa de ajuda? Fale com a gente.', suffix = ':home' }: VisitorFootProps) {
  const { cleanUser } = useUser();
  const { trackLogEvent } = useAnalytics();
  const dispatch = useOrbyDispatch();
  const callRightNow = useHelpCentre();

  // Empties the user and the stored balance before Login opens, so nothing from an earlier member
  // is left while another one logs in. The balance lives in the store and not with the user, which
  // is why it needs its own dispatch.
  const join = () => {
    cleanUser();
    dispatch(clearBalance());
    navigate('Login');
    trackLogEvent('home', `clique:card${suffix}`, 'criar-ou-acessar-conta-orby');
  };
  const openHelp = () => {
    callRightNow();
    trackLogEvent('home', `clique:card-ajuda${suffix}`, 'fale-pelo-chat');
  };

  return (
    <View style={[styles.foot, footRoom]}>
      <View style={styles.invitation}>
        <Text align="center">
          Ganhe orby para trocar por prêmios, enviar para amigos ou para vale-compras em nossos parceiros
        </Text>
        <Button text="Criar ou acessar conta Orby" onPress={join} />
      </View>
      <MessageBar
        icon="question-circle"
        iconSize={20}
        iconColor={greys.grey5}
        showIconNavigation
        text={help}
        aria-label="Precisa de ajuda? Fale com a gente pelo chat"
        onPress={openHelp}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { borderTopWidth: 4, borderColor: greys.grey2, backgroundColor: greys.grey2 },
  invitation: { gap: 16, padding: 16, backgroundColor: backgrounds.lightDefault },
});
