/*
 * Draws one address in one of two forms of the same card, chosen by its deliveryAvailable flag. A
 * served address gets the selection props and the freight text; the other gets a disabled card,
 * muted styles and a notice instead. Both pass on the edit handler, so an address outside the
 * delivery area can still be changed.
 */
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import type { UserAddress } from '@/features/checkout/address/shopGo/actions';
import { createStyles } from '@/theme/createStyles';

import { ZOVAddressType } from './ZOVAddressType';

interface Props {
  readonly address: UserAddress;
  /**
   * Not passed on for an address that isn't served: the card then falls back to false and shows no
   * selection, even if this is true.
   */
  readonly selected: boolean;
  /**
   * Reaches the card only when the store delivers to the address.
   */
  readonly onSelect: (address: UserAddress) => void;
  readonly onEditPress: (address: UserAddress) => void;
}

/** An address, which can only be selected if the store delivers there. */
export const ZOVAddressItem = ({ address, selected, onSelect, onEditPress }: Props) =>
  address.deliveryAvailable ? (
    <ZOVAddressType
      address={address}
      selected={selected}
      onPressCard={onSelect}
      onEditPress={onEditPress}
      deliveryDetailType={
        <ZOVTextBlock
          v4
          commonTextStyle={styles.text}
          texts={[
            { textKey: 'shop-and-go:address-selection:freight-value' },
            { textKey: 'shop-and-go:address-selection:freight-default-value', semiBold: true, style: styles.price },
          ]}
        />
      }
    />
  ) : (
    <ZOVAddressType
      cardDisabled
      address={address}
      onEditPress={onEditPress}
      cardBase={styles.notServed}
      addressInfo={styles.notServedText}
      deliveryDetailType={
        <ZOVText v4 bold textKey="shop-and-go:address-selection:delivery-not-available" style={styles.flag} />
      }
    />
  );

const styles = createStyles({
  text: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  price: { color: '$graphiteV2Colors' },
  notServed: { backgroundColor: '$deliveryNotAvailableCard', borderWidth: 1, borderColor: '$aluminumV2Colors' },
  notServedText: { color: '$deliveryNotAvailableFont' },
  flag: { fontSize: 16, lineHeight: 24, color: '$deliveryNotAvailableFlag' },
});
