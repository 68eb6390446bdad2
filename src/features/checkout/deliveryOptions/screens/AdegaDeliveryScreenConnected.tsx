/*
 * Binds the shared delivery screen to the wine store. The store type, the banner request and the
 * store switch are fixed here, while the route's params decide whether the screen counts as opened
 * from the cart.
 */
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { pushToStoreSwitchAdega } from '@/core/navigation/adegaStack';
import type { DeliveryParams } from '@/core/navigation/shopParams';
import { fetchAdegaHighlightBanners } from '@/core/shop/requests';
import { useAppDispatch } from '@/core/state';

import { BaseStoreDeliveryScreenConnected } from '../components/BaseStoreDeliveryScreenConnected';
import { deliveryFrame, isFromCart, useDeliveryTitle } from '../deliveryFrame';

/** Delivery screen of the wine store; also opened from its cart. */
function AdegaDeliveryScreen(screen: ScreenProps<DeliveryParams>) {
  const dispatch = useAppDispatch();
  useDeliveryTitle(screen);
  // The store type is a constant here, unlike in the department screen, which serves two stores
  // and has to read it from its route.
  return (
    <BaseStoreDeliveryScreenConnected
      sendToAnalytics={screen.sendToAnalytics}
      ecomType={ZOVEcomTypeEnum.ADEGA}
      isCartOrigin={isFromCart(screen.route.params)}
      fetchBanners={() => dispatch(fetchAdegaHighlightBanners())}
      onStoreSwitchPress={pushToStoreSwitchAdega}
    />
  );
}

export const AdegaDeliveryScreenConnected = withBaseScreen(AdegaDeliveryScreen, deliveryFrame);
