/*
 * Shows a store's name, address and city, with a button that opens its position on a map outside
 * the app. The parent controls it through `store`: undefined shows nothing, and closing asks the
 * parent to clear it.
 */
import { StyleSheet, View } from 'react-native';

import settings from '#settings';
import { openOutside } from '@/platform/linking/openOutside';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Dialog } from '../design-system/Dialog';
import { Text } from '../design-system/Text';
import type { StoreLocation } from '../providers/LocationsProvider';

interface StoreDialogProps {
  readonly store: StoreLocation | undefined;
  readonly onClose: () => void;
}

/** Address of a store with a link to the map. */
export function StoreDialog({ store, onClose }: StoreDialogProps) {
  const { trackLogEvent } = useAnalytics();
  // Has to come after the hook above, because React needs the same hooks on each render, with or
  // without a store.
  if (!store) return null;
  const { name, address1, city = '', stateAddress, latitude, longitude } = store;
  const openMap = () => {
    trackLogEvent('detalhes-loja', 'clique:botao', `${name}:abrir-loja`);
    // The coordinates are joined as latitude, then longitude, such as "-23.5,-46.6". A failure to
    // open the map is swallowed, and the dialog closes without waiting for the result.
    openOutside(`${settings.URL_ORBY_MAPS}?api=1&query=${latitude},${longitude}`).catch(() => {});
    onClose();
  };
  return (
    <Dialog
      visible
      hasHeader
      titleHeader="Detalhes da loja"
      onClose={onClose}
      hasSecondaryButton
      textSecondaryButton="Abrir no mapa"
      onPressSecondaryButton={openMap}
    >
      <View style={styles.lines}>
        <Text bold>{name.toUpperCase()}</Text>
        {!!address1 && (
          <Text>
            <Text bold>{'Endereço: '}</Text>
            {`${address1}.`}
          </Text>
        )}
        <Text>
          <Text bold>{'Cidade/bairro: '}</Text>
          {`${city} ${stateAddress ? `- ${stateAddress}` : ''}`}
        </Text>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({ lines: { gap: 8 } });
