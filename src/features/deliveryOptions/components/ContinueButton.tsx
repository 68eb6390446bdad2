/*
 * Draws the footer button that turns the option marked in `deliveryOptionsSelect` into the
 * confirmed one. A press dispatches the confirmation first, then the choice for the fidelity home,
 * then the signal that a waiting deep link may follow.
 */
import { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
import { FootBar } from '@/components/layout/FootBar';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectIsCartValid } from '@/features/cart/selectors';
import { afterDeliveryOptionDeepLink } from '@/features/dynamicLink/actions';
import { sheet } from '@/theme/sheet';

import { confirmDeliveryOption, selectOnHomeFidelity } from '../actions';

/** Confirms the marked option, once. */
export function ContinueButton({ isAboveTabBar }: { readonly isAboveTabBar: boolean }) {
  const dispatch = useAppDispatch();
  const { selected, isLoading } = useAppSelector(({ deliveryOptionsSelect }) => deliveryOptionsSelect);
  // This is the loading state of the confirmation, in another slice than that of the options. It
  // disables the button, so a second press can't dispatch the three actions again.
  const isConfirming = useAppSelector(({ deliveryOptions }) => deliveryOptions.isLoading);
  const isCartValid = useAppSelector(selectIsCartValid);
  const confirm = () => {
    if (!selected) return;
    dispatch(confirmDeliveryOption({ option: selected }));
    dispatch(selectOnHomeFidelity(selected));
    dispatch(afterDeliveryOptionDeepLink());
  };
  return (
    <FootBar isAboveTabBar={isAboveTabBar}>
      <ZOVStoreButtonFooter
        title="footer:continue"
        onPress={confirm}
        disabled={!selected || !isCartValid || isConfirming || isLoading}
        isLoading={isConfirming}
        wrapperStyle={styles.box}
        testID="delivery:continue"
      />
    </FootBar>
  );
}

const styles = sheet({ box: { height: 48, padding: 0 } });
