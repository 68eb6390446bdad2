/*
 * Shows where and how the customer gets an order, and opens the delivery options when pressed.
 * DeliverySection requests the data on mount, then reads address, option and store from the state.
 * While data is missing it shows a loader for a limited time. After that it picks one of three
 * faces: no address, an address without an option, or both.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { loadLatest } from '@/features/checkout/address/actions';
import { selectAddress, selectIsAddressLoading } from '@/features/checkout/address/selectors';
import { navigateToFidelityDeliveryOptions } from '@/features/checkout/deliveryOptions/actions';
import { useDeliveryCustomName } from '@/features/checkout/deliveryOptions/useDeliveryCustomName';
import { selectCurrentStore } from '@/features/stores/storeFinder/selectors';
import { createStyles } from '@/theme/createStyles';
import { streetLine } from '@/utils/streetLine';

/**
 * Fields that the customer's address and a store have in common, so that inOneLine can format
 * either.
 */
interface Place {
  readonly street?: string | null;
  readonly number?: string | number | null;
  readonly neighborhood?: string | null;
  readonly city?: string | null;
  readonly state?: string | null;
}

/** After this time the section shows what is loaded so far: the delivery options may never arrive. */
const LOADER_TIMEOUT_MS = 8000;

/**
 * With the street line "Rua A, 10", Centro, Santos and SP this gives "Rua A, 10 Centro -
 * Santos/SP". If the street line is empty, trim removes the space left in front of Centro.
 */
const inOneLine = ({ neighborhood, city, state, ...place }: Place) =>
  `${streetLine(place)} ${neighborhood ?? ''} - ${city}/${state}`.trim();

/** Delivery address and delivery option of the customer. */
export function DeliverySection() {
  const dispatch = useAppDispatch();
  const address = useAppSelector(selectAddress);
  const isLoading = useAppSelector(selectIsAddressLoading);
  const option = useAppSelector((state) => state.deliveryOptionsSelect.selectedOnHomeFidelity);
  const isReady = useAppSelector((state) => state.deliveryOptionsSelect.deliveryOptionIsReady);
  const store = useAppSelector(selectCurrentStore);
  const name = useDeliveryCustomName(option);

  // Runs once per mount. The results come back through the selectors above, which render the
  // section again.
  useEffect(() => {
    dispatch(loadLatest(true));
  }, [dispatch]);

  const isWaiting = isLoading || !isReady;
  const [isLate, setIsLate] = useState(false);
  // The timer counts one unbroken wait. If data arrives after 3 s, the cleanup stops it; a wait
  // that begins again at 5 s would run out at 13 s. Going from a loading address straight to
  // loading options doesn't restart it, since isWaiting stays true. Once set, isLate holds until
  // the section unmounts.
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsLate(true), LOADER_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const open = () => dispatch(navigateToFidelityDeliveryOptions());
  // The early returns have to stay below all hooks, because React needs the same hooks in each
  // render.
  if (isWaiting && !isLate) {
    return (
      <View style={styles.section}>
        <ZOVLoader size="small" />
      </View>
    );
  }
  if (!address) return <NoAddress onPress={open} />;
  // For pick-up the store's address counts. As long as the store isn't known, the customer's own
  // address stands in for it.
  const place = inOneLine(isPickUp(option) && store ? store : address);
  return option ? (
    <DeliveryOptionSelected onPress={open} address={place} deliveryDescription={name} />
  ) : (
    <UnselectedDeliveryOption onPress={open} address={place} />
  );
}

interface FaceProps {
  onPress: () => void;
  address: string;
}

/**
 * The label joins option and address, so that a screen reader announces both for the one
 * touchable.
 */
export const DeliveryOptionSelected = ({
  onPress,
  address,
  deliveryDescription,
}: FaceProps & { deliveryDescription: string }) => (
  <ZOVTouchable onPress={onPress} accessibilityLabel={`${deliveryDescription}. ${address}`} style={styles.section}>
    <ZOVText v4 semiBold textKey={deliveryDescription} style={styles.option} />
    <ZOVText v4 numberOfLines={1} textKey={address} style={styles.address} />
    <ZOVIcon name="filled-down-arrow" size={8} />
  </ZOVTouchable>
);

/**
 * Shown when there is an address but no option. The text in the negative colour asks for the
 * choice that is still open.
 */
export const UnselectedDeliveryOption = ({ onPress, address }: FaceProps) => (
  <ZOVTouchable
    onPress={onPress}
    accessibilityLabel="header-delivery:no-delivery-option-selected"
    style={styles.section}
  >
    <ZOVText
      v4
      semiBold
      textKey="header-delivery:no-delivery-option-selected"
      style={[styles.option, styles.missing]}
    />
    <ZOVText v4 numberOfLines={1} textKey={address} style={styles.address} />
    <ZOVIcon name="filled-down-arrow" size={8} />
  </ZOVTouchable>
);

export const NoAddress = ({ onPress }: Pick<FaceProps, 'onPress'>) => (
  <ZOVTouchable onPress={onPress} accessibilityLabel="header-delivery:no-address" style={styles.section}>
    <ZOVIcon name="plus" size={16} style={styles.plus} />
    <ZOVText v4 semiBold textKey="header-delivery:no-address" style={styles.option} />
  </ZOVTouchable>
);

const styles = createStyles({
  section: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, height: 32 },
  option: { fontSize: 12, color: '$graphiteV2Colors' },
  missing: { color: '$supportColorNegativeV2Colors' },
  address: { flex: 1, fontSize: 12, color: '$leadV2Colors' },
  plus: { color: '$primaryColorV2Colors' },
});
