/*
 * Renders a horizontal row of service cards from a static list, filtered by the remote business
 * rules, the login state and the crypto feature flag. A press on a card reports the click first
 * and then navigates to the service's screen.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ServiceCard } from '../design-system/ServiceCard';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useAuth } from '../providers/AuthProvider';
import { navigate } from '../services/navigation';
import { useOrbySelector } from '../store/hooks';
import { type Service, service } from './service';
import { getAccessibilityHint, isServiceVisible } from './serviceRules';

const INVITATIONS = 'MGMEnabled';
const fromHome = { contentEventCategory: 'home', contentEventAction: 'clique:cards' };

/** Cards of the services that the remote configuration enables. */
export function ServiceMenu() {
  const { businessRules } = useApiConfig().config;
  const { isLogged } = useAuth();
  const cripto = useOrbySelector(({ configFeatureReducer }) => configFeatureReducer.configFeature.cripto);
  const { trackLogEvent, analyticsRDEvent } = useAnalytics();
  const { width } = useWindowDimensions();

  // The same object feeds the visibility check and the accessibility hint, so both judge a card by
  // the same state.
  const rules = { isLogged, businessRules, cripto };
  const visible = service.filter(({ name }) => isServiceVisible(name, rules));

  const open = ({ name, title, navigateTo }: Service) => {
    // Without business rules the invitation card is treated like any other: the log event carries
    // its title, and the second event isn't sent. With at least one rule, the invitation is logged
    // as 'member-get-member' and sent as 'indicar amigos', while other cards use their title in
    // both events.
    const hasRules = businessRules.length > 0;
    const isInvitation = hasRules && name === INVITATIONS;
    trackLogEvent('home', 'clique:card:home', isInvitation ? 'member-get-member' : title);
    if (hasRules) {
      const eventLabel = isInvitation ? 'indicar amigos' : title;
      analyticsRDEvent('interaction', { eventCategory: 'pontos_orby', eventAction: 'clicou', eventLabel });
    }
    // Only the catalogue receives parameters, which tell it that the visit came from a card on the
    // home page.
    navigate(navigateTo, navigateTo === 'Catalog' ? fromHome : undefined);
  };

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
      {visible.map((one) => (
        <ServiceCard
          key={one.name}
          visible
          text={one.title}
          icon={one.icon}
          iconColor={one.color}
          disabled={one.notLoggedDisabled && !isLogged}
          isNew={one.isNew}
          hint={getAccessibilityHint(one, visible, rules, width)}
          onPress={() => open(one)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ cards: { gap: 16, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 20 } });
