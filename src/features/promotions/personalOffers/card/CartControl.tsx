/*
 * Shows either a purchase button or a stepper for one product, depending on the quantity that
 * `useProductFunctions` reports. Adding never happens directly: a press hands the parent a
 * function, and the unit is added only when the parent calls it, so an activation can come first.
 * Removing goes straight to the cart. The parent also steers the look through `isBusy` and
 * `isWaiting`, as the component holds no loading state of its own.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { BuyableProduct } from '@/features/checkout/cart/actions';
import { useProductFunctions } from '@/features/checkout/cart/counter/useProductFunctions';
import { useSpokenPresses } from '@/features/checkout/cart/counter/ZOVCounter';
import { withTheme } from '@/theme/withTheme';

interface CartControlProps {
  readonly product: BuyableProduct;
  /** Receives a function that adds one unit to the cart, for instance to call it after an activation. */
  readonly onPressPurchase: (addToCart: () => void) => void;
  /**
   * Swaps the purchase text for a spinner and blocks the press. It has no effect on the stepper.
   */
  readonly isBusy?: boolean;
  /** Disables the control while another activation is running. */
  readonly isWaiting?: boolean;
  readonly isLarge?: boolean;
}

/** Button that adds a product to the cart, replaced by a stepper once the cart contains it. */
export function CartControl({
  product,
  onPressPurchase,
  isBusy = false,
  isWaiting = false,
  isLarge = false,
}: CartControlProps) {
  const { productQuantity, handleIncreaseProductQuantity, handleDecreaseProductQuantity } =
    useProductFunctions(product);
  const spoken = useSpokenPresses(productQuantity);
  // Covers the purchase button only. The stepper looks at `isWaiting` alone, so its plus can be
  // pressed while `isBusy` is set.
  const isResting = isBusy || isWaiting;
  // The inner arrow takes no arguments, so nothing the parent might pass to `addToCart` reaches
  // the quantity handler. The plus and the purchase button share this handler and thus the same
  // detour through the parent.
  const buyOne = spoken(() => onPressPurchase(() => handleIncreaseProductQuantity()));

  // At a quantity of 0 the purchase button returns, so pressing minus at 1 ends the stepper once
  // the cart has updated. Minus has no `disabled`, which means units can be taken out even while
  // an activation runs elsewhere.
  if (productQuantity > 0) {
    return (
      <View style={styles.stepper}>
        <StepButton icon="plus" label="counter:add" isLarge={isLarge} disabled={isWaiting} onPress={buyOne} />
        <ZOVText v4 semiBold textKey={productQuantity} style={isLarge ? styles.largeQuantity : styles.quantity} />
        <StepButton
          icon="minus"
          label="counter:remove"
          isLarge={isLarge}
          onPress={spoken(handleDecreaseProductQuantity)}
        />
      </View>
    );
  }
  // Only a waiting button is faded. A busy one keeps full opacity, so its spinner stays clearly
  // visible even if both flags are set.
  return (
    <ZOVTouchable
      onPress={buyOne}
      disabled={isResting}
      accessibilityLabel="discount-card:purchase-offer"
      accessibilityState={{ busy: isBusy, disabled: isResting }}
      style={[styles.purchase, isLarge && styles.largePurchase, isWaiting && !isBusy && styles.waiting]}
    >
      {isBusy ? (
        <ZOVLoader color="$primaryColorV2Colors" size="small" style={styles.spinner} />
      ) : (
        <ZOVText v4 bold textKey="discount-card:purchase-offer" style={isLarge ? styles.largeText : styles.text} />
      )}
    </ZOVTouchable>
  );
}

interface StepButtonProps {
  readonly icon: 'minus' | 'plus';
  readonly label: string;
  readonly isLarge: boolean;
  readonly disabled?: boolean;
  readonly onPress: () => void;
}

/**
 * The slop of 4 on each side widens the touch area from 40 to 48, or from 44 to 52 when large.
 */
const StepButton = ({ icon, label, isLarge, disabled = false, onPress }: StepButtonProps) => (
  <ZOVTouchable
    onPress={onPress}
    disabled={disabled}
    accessibilityLabel={label}
    hitSlop={4}
    style={[styles.step, isLarge && styles.largeStep, disabled && styles.waiting]}
  >
    <ZOVIcon name={icon} size={isLarge ? 28 : 20} style={styles.stepIcon} />
  </ZOVTouchable>
);

/**
 * A radius of 50 is more than half of either side length, 40 or 44, so the `ru` step buttons are
 * circles, while the `ke` ones are squares with slightly rounded corners.
 */
const styles = withTheme(
  {
    // Puts the plus first in reading order, where the purchase button was before.
    stepper: { flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'space-between' },
    step: {
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: '$primaryColorV2Colors',
    },
    largeStep: { width: 44, height: 44 },
    stepIcon: { color: '$primaryColorV2Colors' },
    quantity: { fontSize: 20, color: '$graphiteV2Colors' },
    largeQuantity: { fontSize: 22, color: '$graphiteV2Colors' },
    purchase: {
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: '$defaultBorderRadiusMediumV2Borders',
    },
    largePurchase: { height: 50 },
    waiting: { opacity: 0.4 },
    spinner: { height: 20 },
    text: { fontSize: 14, color: '$primaryColorV2Colors' },
    largeText: { fontSize: 16, color: '$primaryColorV2Colors' },
  },
  {
    ru: { step: { borderRadius: 50 }, purchase: { borderColor: '$primaryColorV2Colors' } },
    ke: { step: { borderRadius: 3 }, purchase: { borderColor: '$lightGrayV2Colors' } },
  },
);
