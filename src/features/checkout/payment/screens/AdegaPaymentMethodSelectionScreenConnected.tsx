/*
 * Puts a stamps modal over the shared list of payment methods. Opening the screen dispatches a
 * check for stamps; the stamps state then decides whether the modal shows, and the option pressed
 * goes back to the store as the only checkout campaign.
 */
import { useEffect } from 'react';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { checkStamps, setCheckoutCampaigns } from '@/features/checkout/stamps/actions';
import { ZOVStampsModal } from '@/features/checkout/stamps/components/ZOVStampsModal';
import { selectStamps } from '@/features/checkout/stamps/selectors';

import { BasePaymentMethodSelectionScreen } from '../methods/BasePaymentMethodSelectionScreen';

/** Payment methods of the wine store, whose orders may bring a stamps campaign. */
function AdegaPaymentMethodSelectionScreen() {
  const dispatch = useAppDispatch();
  const { stampsData, stampsModalIsVisible } = useAppSelector(selectStamps);
  // The void operator makes the effect return undefined: React would take the result of dispatch
  // for a clean-up function.
  useEffect(() => void dispatch(checkStamps()), [dispatch]);
  return (
    <>
      <BasePaymentMethodSelectionScreen />
      <ZOVStampsModal
        isVisible={stampsModalIsVisible}
        stamp={stampsData}
        onOptionPress={({ value }) => dispatch(setCheckoutCampaigns([{ id: stampsData.id, option: value }]))}
      />
    </>
  );
}

export const AdegaPaymentMethodSelectionScreenConnected = withBaseScreen(AdegaPaymentMethodSelectionScreen, {
  reportsOpening: true,
});
