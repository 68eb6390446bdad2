/*
 * Shows a message bar with the name of a nearby store, or an invitation to look for one, and opens
 * the store page for the given prize when pressed. The stores come from the locations provider.
 */
import { MessageBar } from '../design-system/MessageBar';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useLocations } from '../providers/LocationsProvider';
import type { Sku } from '../providers/prizeRecord';
import { navigate } from '../services/navigation';

const { grey5 } = OrbyThemeDefault.colorsOrby.greys;

/** The nearest store where the prize can be collected, or a link to search for one. */
export function NearestStore({ sku }: { readonly sku: Sku }) {
  // The first entry is taken as it comes, without sorting here, so the result depends on the
  // provider's order. An empty list gives undefined.
  const nearest = useLocations().locations[0];
  // An inactive prize still shows a store that was found; it only loses the invitation to search.
  // The hook has to stay above this early return.
  if (!nearest && !sku.active) return null;
  return (
    <MessageBar
      icon="map-marker-alt"
      iconSize={20}
      iconColor={grey5}
      showIconNavigation
      onPress={() => navigate('StoreAvailability', { childSku: sku })}
    >
      {nearest ? (
        <>
          <Text bold>Loja zure próxima:</Text>
          <Text numberOfLines={2}>{nearest.name.toUpperCase()}</Text>
        </>
      ) : (
        <Text>Verifique as lojas zure próximas para retirar o produto.</Text>
      )}
    </MessageBar>
  );
}
