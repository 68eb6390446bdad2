import { ScrollView, StyleSheet } from 'react-native';

import { isAlone } from '../config/environments';
import { ServiceCard } from '../design-system/ServiceCard';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { navigate } from '../services/navigation';
import { service as ofHome } from './service';

const names = [
  'MenuMyVouchersEnabled',
  'MenuP2PEnabled',
  'MenuVeziPointsTransferEnabled',
  'MenuRequestVoucherEnabled',
  'MGMEnabled',
];
const hidden = isAlone ? 'MenuMyVouchersEnabled' : 'MGMEnabled';
/** Those of the home's services that have to do with points one has. */
const service = ofHome.filter(({ name }) => names.includes(name) && name !== hidden);

/** The statement's own row of services. The remote configuration says which are open. */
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
