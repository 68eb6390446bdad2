import { ZOVCounter } from '@/features/checkout/cart/counter/ZOVCounter';
import { sheet } from '@/theme/sheet';

interface Props {
  readonly quantity: number;
  readonly onPlus: () => void;
  readonly onMinus: () => void;
  /** The figure is not yet what was pressed. */
  readonly isWaiting?: boolean;
  /** What is counted. */
  readonly name?: string | undefined;
}

/** A counter for one thumb. */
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

const styles = sheet({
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
