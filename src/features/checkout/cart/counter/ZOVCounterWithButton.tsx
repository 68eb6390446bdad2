import { ZOVButton } from '@/components/buttons/ZOVButton';
import { type RootState, useAppSelector } from '@/core/state';
import { sheet } from '@/theme/sheet';

import { ZOVCounter } from './ZOVCounter';

interface Props {
  /** How many there are. */
  readonly selectorFunction: (state: RootState) => number;
  readonly onPlus: () => void;
  readonly onMinus: () => void;
  readonly loading: boolean;
  readonly buttonText?: string;
}

/** A button that buys the first one, and a counter from then on. */
export function ZOVCounterWithButton({
  selectorFunction,
  onPlus,
  onMinus,
  loading,
  buttonText = 'common:to-buy',
}: Props) {
  const quantity = useAppSelector(selectorFunction);
  if (quantity === 0) return <ZOVButton secondary uppercase text={buttonText} loading={loading} onPress={onPlus} />;
  return <ZOVCounter quantity={quantity} onPlus={onPlus} onMinus={onMinus} iconWrapperStyle={styles.circle} />;
}

const styles = sheet({
  circle: { width: 40, height: 40, borderRadius: 20, borderWidth: 1 },
});
