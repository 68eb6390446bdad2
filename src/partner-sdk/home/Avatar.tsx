/*
 * Shows the greeting at the top of the home page as one touchable that leads to the account page.
 * The name comes from the user provider: until a member number has arrived or loading has failed,
 * a spinner stands in place of the greeting, while the link below it is already usable. A press is
 * reported to both analytics channels before the page opens.
 */
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { isStandalone } from '../config/environments';
import { Icon } from '../design-system/icons/Icon';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { useUser } from '../providers/UserProvider';
import { navigate } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;
/**
 * Spoken instructions are added on iOS only; elsewhere the label just ends after "Minha conta".
 */
const help = Platform.OS === 'ios' ? '[botão], toque duas vezes para ativar.' : '';

/** Greets the member and opens their account. */
export function Avatar() {
  // The failure flag also ends the spinner. Without it, a member whose data never arrives would
  // see it forever.
  const { user, hasUserFailed } = useUser();
  // May be missing even after loading; the greeting is then a plain "oi 👋".
  const name = user.ContactFirstName;
  const { analyticsRDEvent, trackLogEvent } = useAnalytics();
  const hasLargeText = useHasLargeText();

  const open = () => {
    analyticsRDEvent('interaction', { eventCategory: 'pontos_orby', eventAction: 'clicou', eventLabel: 'minha_conta' });
    trackLogEvent('home', 'clique:link', 'minha-conta');
    navigate('MyAccount');
  };

  return (
    <Touchable aria-label={`oi ${name ?? ''}, Minha conta ${help}`} onPress={open} style={styles.row}>
      <Images.avatar width={ValuePx(40)} height={ValuePx(40)} />
      <View style={styles.texts}>
        {user.MemberNumber || hasUserFailed ? (
          <Text type="h4" numberOfLines={hasLargeText ? undefined : 1}>
            {name ? `oi, ${name} 👋` : 'oi 👋'}
          </Text>
        ) : (
          <ActivityIndicator size="small" color={greys.grey5} style={styles.waiting} />
        )}
        <View style={styles.link}>
          <Text type="cap1" colorName="grey5" style={styles.linkText}>
            {isStandalone ? 'Minha Conta' : 'Minha Conta Orby'}
          </Text>
          <Icon source="chevron-right" size={9} color={greys.grey5} />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * `alignSelf` keeps the touch area as narrow as its content, while `maxWidth` and the shrinking
 * texts let a long name be shortened instead of leaving the screen. The spinner has a fixed height
 * of 24 to hold the greeting's place.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: backgrounds.lightDefault,
  },
  texts: { flexShrink: 1 },
  waiting: { height: 24, alignSelf: 'flex-start' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { fontSize: ValuePx(12) },
});
