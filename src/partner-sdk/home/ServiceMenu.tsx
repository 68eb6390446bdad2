import { ScrollView, StyleSheet } from 'react-native';

import { ServiceCard } from '../design-system/ServiceCard';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useAuth } from '../providers/AuthProvider';
import { navigate } from '../services/navigation';
import { service } from './service';

/** Coins exist in the programme's own app only, and inside a host friends are invited from elsewhere. */
const ownAppOnly = ['MenuZovoZiveWelcomeEnabled', 'MGMEnabled'];

/** The doors to the programme's services. The remote configuration says which are open. */
export function ServiceMenu() {
  const { config, getConfigByName } = useApiConfig();
  const { isLogged } = useAuth();
  const isOpen = (name: string) =>
    !ownAppOnly.includes(name) && (config.businessRules.length === 0 || !!getConfigByName('businessRules', name));

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
      {service.map(({ name, title, icon, color, navigateTo, notLoggedDisabled, hint, isNew }) => (
        <ServiceCard
          key={name}
          text={title}
          icon={icon}
          iconColor={color}
          visible={isOpen(name)}
          disabled={notLoggedDisabled && !isLogged}
          isNew={isNew}
          hint={hint}
          onPress={() => navigate(navigateTo)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ cards: { gap: 16, paddingHorizontal: 16, paddingVertical: 4 } });
