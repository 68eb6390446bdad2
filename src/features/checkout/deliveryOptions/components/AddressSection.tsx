/*
 * Shows the address that belongs to the option chosen on the delivery screen, with a link to
 * change it. The selected option decides both the heading and the source of the address: the
 * current store for a pick-up, otherwise the customer's address. While the address loads, the
 * heading stands alone in a box of fixed height, and without an address nothing is drawn.
 */
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { useAppSelector } from '@/core/state';
import type { DeliveryAddress } from '@/features/account/customer/addressRecords';
import { selectAddress, selectIsAddressLoading } from '@/features/checkout/address/selectors';
import { selectCurrentStore } from '@/features/stores/storeFinder/selectors';
import { createStoreStyles } from '@/theme/storeColors';
import { streetLine } from '@/utils/streetLine';

/**
 * With neighborhood "Centro", city "Recife" and state "PE" the text after the street line is
 * "Centro - Recife/PE"; without a neighborhood it is "Recife/PE".
 */
const lineOf = ({ neighborhood, city, state, ...place }: DeliveryAddress) =>
  `${streetLine(place)} ${neighborhood ? `${neighborhood} - ` : ''}${city}/${state}`;

/** Address of the selected option: the customer's, or that of the pick-up store. */
export function AddressSection({ onChangeAddressPress }: { readonly onChangeAddressPress: () => void }) {
  const styles = useStyles();
  const isLoading = useAppSelector(selectIsAddressLoading);
  // Follows the selection on the screen, not the confirmed delivery, so heading and address change
  // as soon as another card is chosen.
  const isStore = useAppSelector(({ deliveryOptionsSelect }) => isPickUp(deliveryOptionsSelect.selected));
  // Not the basket's address: for a pick-up that is still the store's.
  const address = useAppSelector((state) => (isStore ? selectCurrentStore(state) : selectAddress(state)));
  const title = (
    <ZOVText
      v4
      bold
      textKey={isStore ? 'delivery:label:address-to-retrieve' : 'delivery:label:address-to-delivery'}
      style={styles.title}
    />
  );
  // No spinner of its own: the options below already show one.
  if (isLoading) return <View style={[styles.box, styles.waiting]}>{title}</View>;
  // Has to come after the loading check, or the section would vanish while the address is still on
  // its way.
  if (!address) return null;
  return (
    <View style={styles.box}>
      {title}
      <ZOVText v4 numberOfLines={2} textKey={lineOf(address)} style={styles.address} />
      <View style={styles.foot}>
        <ZOVLink
          v4
          bold
          text={getText('delivery:button:change-address').toUpperCase()}
          accessibilityLabel="delivery:button:change-address"
          accessibilityRole="button"
          onPress={onChangeAddressPress}
          style={styles.link}
        />
      </View>
    </View>
  );
}

/**
 * The waiting height is the sum for a one-line address: 16 padding, 20 title, 20 address, 44 link
 * (14 + 16 + 14) and 1 border make 101. Change it together with these values, or the page jumps
 * when the address arrives.
 */
const useStyles = createStoreStyles({
  box: {
    paddingTop: 16,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: '$silverV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  waiting: { height: 101 },
  title: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  address: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  foot: { alignItems: 'flex-end' },
  link: { paddingVertical: 14, paddingLeft: 16, fontSize: 13, lineHeight: 16, color: '$ecommercePrimaryColor' },
});
