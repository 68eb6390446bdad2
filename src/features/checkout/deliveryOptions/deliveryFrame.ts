import { useLayoutEffect } from 'react';

import type { ScreenFrame, ScreenProps } from '@/components/screen/withBaseScreen';
import { ZOVNavigatedFromEnum } from '@/core/enums/ZOVNavigatedFromEnum';
import { getText } from '@/core/getText';
import type { DeliveryParams } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';
import { selectCalledName } from '@/features/account/customer/selectors';

/** The customer changes the delivery of a cart. */
export const isFromCart = ({ origin }: Partial<DeliveryParams> = {}) => origin === ZOVNavigatedFromEnum.CART;

/** How the choice of delivery is framed in every store. */
export const deliveryFrame = (params: Readonly<Partial<DeliveryParams>>): ScreenFrame => ({
  topBar: { visible: true, hideBackButton: true },
  layout: { hasTabBar: !isFromCart(params) },
});

/** Its title: a welcome, or what is to be changed. */
export function useDeliveryTitle({ navigation, route }: Pick<ScreenProps<DeliveryParams>, 'navigation' | 'route'>) {
  const ofCart = isFromCart(route.params);
  const name = useAppSelector(selectCalledName);
  useLayoutEffect(() => {
    // The name may come later: "Olá, seja bem-vindo(a)!"
    const welcome = getText('delivery:header:title', { name }).replace(' ,', ',');
    const text = ofCart ? 'delivery:title:change-delivery' : welcome;
    navigation.setParams({ topBar: { title: { text } } });
  }, [navigation, ofCart, name]);
}
