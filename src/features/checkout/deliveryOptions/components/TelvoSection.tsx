/*
 * Offers an external courier as one more delivery card, filled from the delivery settings.
 * Pressing it opens the courier instead of selecting a delivery in this component.
 */
import { selectProvided } from '@/core/provided';
import { useAppSelector } from '@/core/state';
import { openCourier } from '@/features/stores/nearestStore/openCourier';

import { selectDeliverySettings } from '../settings';
import { ZOVDeliveryCard } from './ZOVDeliveryCard';

/**
 * Applies only if the settings contain no maximum; a 0 from the settings is kept.
 */
const MAX_ITEMS = 15;

/** The courier of another app. Shown if both the settings and the home's menu contain it. */
export function TelvoSection() {
  const { telvo_delivery: telvo = {} } = useAppSelector(selectDeliverySettings);
  const isInMenu = useAppSelector(selectProvided('isCourierInMenu'));
  // Without settings `telvo` is an empty object, so the section stays hidden.
  if (!telvo.display_as_delivery_option || !isInMenu) return null;
  return (
    <ZOVDeliveryCard
      isTelvo
      deliveryType={{
        title: telvo.ecom_delivery_card_title || 'common:telvo-delivery',
        icon: 'telvo-delivery-modality',
      }}
      freight={{ day: telvo.ecom_delivery_card_body ?? '' }}
      maxItemQuantity={telvo.ecom_delivery_card_max_item_quantity ?? MAX_ITEMS}
      onPress={() => void openCourier(telvo)}
      testID="delivery:telvo"
    />
  );
}
