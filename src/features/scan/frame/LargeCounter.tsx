import { ZOVCounter } from '@/features/checkout/cart/counter/ZOVCounter';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly quantity: number;
  readonly onPlus: () => void;
  readonly onMinus: () => void;
  /** The quantity doesn't include the latest presses yet. */
  readonly isWaiting?: boolean;
  /** Name of the product, for screen readers. */
  readonly name?: string | undefined;
}

/** A counter that is large enough to be used with one thumb. */
export const LargeCounter = ({ isWaiting = false, ...counter }: Props) => (
  <ZOVCounter
    {...counter}
    iconSize={20}
    iconStyle={styles.icon}
    touchableStyle={styles.touch}
    iconWrapperStyle={styles.circle}
    quantityWrapperStyle={styles.quantityBox}
    quantityStyle={[styles.quantity, isWaiting && styles.waiting]}
  />
);

const styles = createStyles({
  touch: { width: 48, height: 48 },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: '$primaryColorV2Colors',
    backgroundColor: 'transparent',
  },
  icon: { color: '$primaryColorV2Colors' },
  quantityBox: { minWidth: 32, alignItems: 'center' },
  quantity: { fontSize: 20, lineHeight: 28 },
  waiting: { opacity: 0.4 },
});
