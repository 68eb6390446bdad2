/*
 * Decides what stands in the place of the delivery cards. The checks run in a fixed order:
 * loading, failed addresses or options, no address, failed schedule, and finally the cards. Each
 * early return relies on the ones before it, so their order is part of the logic.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { loadLatest } from '@/features/checkout/address/actions';
import {
  selectHaveAddressesFailed,
  selectAddress,
  selectIsAddressLoading,
} from '@/features/checkout/address/selectors';
import { fetchScheduleStart } from '@/features/checkout/schedule/actions';
import { selectSchedule } from '@/features/checkout/schedule/selectors';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

interface Props {
  readonly onAddAddressPress: () => void;
  /** The cards of the options. */
  readonly children: ReactNode;
}

/** The delivery options, or a message and a way out when there are none. */
export function DeliveryChoice({ onAddAddressPress, children }: Props) {
  const dispatch = useAppDispatch();
  const address = useAppSelector(selectAddress);
  const isAddressLoading = useAppSelector(selectIsAddressLoading);
  const haveAddressesFailed = useAppSelector(selectHaveAddressesFailed);
  const { isLoading, hasFailed } = useAppSelector(({ deliveryOptionsSelect }) => deliveryOptionsSelect);
  const { hasFailed: hasScheduleFailed } = useAppSelector(selectSchedule);

  // Comes first, so that an address that is still loading isn't taken for a missing one.
  if (isAddressLoading || isLoading) {
    return <SkeletonCards isRound count={4} picture={24} lines={['45%', '80%']} style={styles.opening} />;
  }
  // Comes before the check for an address: after a failed load there may be none in the state, and
  // the customer would be asked to add one that already exists. One retry serves both failures.
  if (haveAddressesFailed || hasFailed) {
    return <LoadFailed reason="error:connection" onRetry={() => dispatch(loadLatest())} />;
  }
  if (!address) {
    return (
      <View style={styles.noAddress}>
        <ZOVButton large text="header-delivery:no-address" onPress={onAddAddressPress} containerStyle={styles.button} />
      </View>
    );
  }
  // Addresses and options are fine at this point, so the retry asks for the schedule alone.
  if (hasScheduleFailed) {
    return <LoadFailed reason="error:connection" onRetry={() => dispatch(fetchScheduleStart())} />;
  }
  // The cards are radio buttons, and this role lets screen readers announce them as one group.
  return (
    <View role="radiogroup" aria-label={getText('delivery:title')} style={styles.list}>
      {children}
    </View>
  );
}

const styles = createStyles({
  opening: { paddingTop: 0 },
  noAddress: { padding: PAGE_MARGIN },
  button: { margin: 0 },
  list: { paddingHorizontal: PAGE_MARGIN, paddingBottom: 24, gap: 12 },
});
