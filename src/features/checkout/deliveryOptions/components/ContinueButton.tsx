/*
 * Footer button that hands the selected delivery to the screen. It is open only when an option is
 * selected, the cart is valid, and both options and schedule have loaded without failure. While a
 * confirmation runs, it shows its loading state instead.
 */
import { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
import { FootBar } from '@/components/layout/FootBar';
import { useAppSelector } from '@/core/state';
import { selectIsCartValid } from '@/features/checkout/cart/selectors';
import { selectSchedule } from '@/features/checkout/schedule/selectors';
import { createStyles } from '@/theme/createStyles';

import type { DeliveryOption } from '../DeliveryOption';

interface Props {
  readonly isAboveTabBar: boolean;
  readonly onPress: (selected: DeliveryOption) => void;
}

/** Button that confirms the selected option. */
export function ContinueButton({ isAboveTabBar, onPress }: Props) {
  // This isLoading concerns the options being loaded; the one read from deliveryOptions below
  // concerns the confirmation.
  const { selected, isLoading, hasFailed } = useAppSelector(({ deliveryOptionsSelect }) => deliveryOptionsSelect);
  const isConfirming = useAppSelector(({ deliveryOptions }) => deliveryOptions.isLoading);
  const isCartValid = useAppSelector(selectIsCartValid);
  const { hasFailed: hasScheduleFailed } = useAppSelector(selectSchedule);
  // During a confirmation "disabled" is false even if nothing is selected, so the press handler
  // checks the selection itself.
  return (
    <FootBar isAboveTabBar={isAboveTabBar}>
      <ZOVStoreButtonFooter
        title="footer:continue"
        onPress={() => selected && onPress(selected)}
        // After a failed load the selected option isn't shown, and may belong to another store.
        disabled={!isConfirming && (!selected || !isCartValid || isLoading || hasFailed || hasScheduleFailed)}
        isLoading={isConfirming}
        wrapperStyle={styles.box}
        style={styles.button}
        testID="delivery:continue"
      />
    </FootBar>
  );
}

const styles = createStyles({ box: { minHeight: 0, padding: 0 }, button: { minHeight: 48 } });
