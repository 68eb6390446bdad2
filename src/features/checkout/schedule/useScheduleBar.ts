/*
 * Gives the slot selection its title and one `leave` handler, which the bar's back button and the
 * device's back press share. The bar gets both through the `topBar` param of the route, which the
 * hook reads as well as writes.
 */
import { useCallback, useLayoutEffect } from 'react';

import type { ScreenProps } from '@/components/screen/withBaseScreen';
import { goBack } from '@/core/navigation/navigate';
import type { ScheduleParams } from '@/core/navigation/shopParams';
import { useAppDispatch } from '@/core/state';
import { useIsDriveThruDelivery } from '@/features/checkout/deliveryOptions/useIsDriveThruDelivery';
import { useBackPress } from '@/platform/backButton/useBackPress';

import { clearDayHourSelection } from './actions';

/** Sets the top bar of the slot selection. Its back button and that of the device clear the selection. */
export function useScheduleBar({ navigation, route }: Pick<ScreenProps<ScheduleParams>, 'navigation' | 'route'>) {
  const dispatch = useAppDispatch();
  const isDriveThru = useIsDriveThruDelivery(route.params?.order);
  // The effect puts this color back, since setParams replaces `topBar` as a whole. Depending on
  // the color instead of `topBar`, an object that the effect itself replaces, keeps it from
  // running again and again.
  const iconColor = route.params?.topBar?.backButtonIconColor;
  const leave = useCallback(() => {
    dispatch(clearDayHourSelection());
    goBack();
  }, [dispatch]);
  useBackPress(leave);
  useLayoutEffect(() => {
    navigation.setParams({
      topBar: {
        title: { text: isDriveThru ? 'schedule:screen:title-withdraw' : 'schedule:screen:title-delivery' },
        ...(iconColor && { backButtonIconColor: iconColor }),
        onBackButtonPress: leave,
      },
    });
  }, [leave, navigation, isDriveThru, iconColor]);
}
