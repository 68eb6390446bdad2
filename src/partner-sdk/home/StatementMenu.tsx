/*
 * Shows a row of cards for a subset of the home page's services. The subset is fixed when the
 * module loads, and the remote business rules then decide on each render which of its cards are
 * visible.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { isStandalone } from '../config/environments';
import { ServiceCard } from '../design-system/ServiceCard';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { navigate } from '../services/navigation';
import { service as ofHome } from './service';

/**
 * This acts as a set of allowed names. The cards keep the order of the home page's list, so
 * reordering the names here changes nothing.
 */
const names = [
  'MenuMyVouchersEnabled',
  'MenuP2PEnabled',
  'MenuVeziPointsTransferEnabled',
  'MenuRequestVoucherEnabled',
  'MGMEnabled',
];
/**
 * Each kind of app drops one name: the standalone app leaves out the vouchers card, the embedded
 * app the invitation card.
 */
const hidden = isStandalone ? 'MenuMyVouchersEnabled' : 'MGMEnabled';
/** The home's services that need points. */
const service = ofHome.filter(({ name }) => names.includes(name) && name !== hidden);

/** Cards of the statement's services that the remote configuration enables. */
export function StatementMenu() {
  const { getConfigByName } = useApiConfig();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
      {service.map(({ name, title, icon, color, navigateTo }) => (
        <ServiceCard
          key={name}
          visible={!!getConfigByName('businessRules', name)}
          text={title}
          icon={icon}
          iconColor={color}
          onPress={() => navigate(navigateTo)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ cards: { gap: 16, paddingHorizontal: 16 } });
