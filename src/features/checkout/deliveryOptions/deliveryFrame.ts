import { useLayoutEffect } from 'react';

import type { ScreenFrame, ScreenProps } from '@/components/screen/withBaseScreen';
import { ZOVNavigatedFromEnum } from '@/core/enums/ZOVNavigatedFromEnum';
import { getText } from '@/core/getText';
import type { DeliveryParams } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';
import { selectCalledName } from '@/features/account/customer/selectors';

/** Whether the customer came from the cart to change its delivery. */
export const isFromCart = ({ origin }: Partial<DeliveryParams> = {}) => origin === ZOVNavigatedFromEnum.CART;

/** Top bar and layout of the delivery screen in every store. */
export const deliveryFrame = (params: Readonly<Partial<DeliveryParams>>): ScreenFrame => ({
  topBar: { visible: true, hideBackButton: true },
  layout: { hasTabBar: !isFromCart(params) },
});

/** Sets the screen's title: a welcome, or "change delivery" for a cart. */
export function useDeliveryTitle({ navigation, route }: Pick<ScreenProps<DeliveryParams>, 'navigation' | 'route'>) {
  const ofCart = isFromCart(route.params);
  const name = useAppSelector(selectCalledName);
  useLayoutEffect(() => {
    // Without the name, which may load later, the title is "Olá, seja bem-vindo(a)!".
    const welcome = getText('delivery:header:title', { name }).replace(' ,', ',');
    const text = ofCart ? 'delivery:title:change-delivery' : welcome;
    navigation.setParams({ topBar: { title: { text } } });
  }, [navigation, ofCart, name]);
}
