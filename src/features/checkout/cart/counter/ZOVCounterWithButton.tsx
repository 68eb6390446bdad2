/*
 * Chooses between a buy button and a counter by the quantity that the given selector reads from
 * the store. At 0 the button calls onPlus, and once the store holds a quantity above 0 the counter
 * takes its place with the same handlers. The loading flag reaches the button only.
 */
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { type RootState, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { ZOVCounter } from './ZOVCounter';

interface Props {
  /** Returns the current quantity. */
  readonly selectorFunction: (state: RootState) => number;
  readonly onPlus: () => void;
  readonly onMinus: () => void;
  readonly loading: boolean;
  readonly buttonText?: string;
  readonly buttonStyle?: StyleProp<ViewStyle>;
  /** Replaces the default counter. */
  readonly Counter?: ComponentType<CounterProps>;
}

interface CounterProps {
  readonly quantity: number;
  readonly onPlus: () => void;
  readonly onMinus: () => void;
}

/**
 * Defined outside the component, so its identity stays the same between renders and React doesn't
 * mount the counter anew each time.
 */
const CircledCounter = (props: CounterProps) => <ZOVCounter {...props} iconWrapperStyle={styles.circle} />;

/** A button that adds the first unit, then a counter. */
export function ZOVCounterWithButton({
  selectorFunction,
  onPlus,
  onMinus,
  loading,
  buttonText = 'common:to-buy',
  buttonStyle,
  Counter = CircledCounter,
}: Props) {
  const quantity = useAppSelector(selectorFunction);
  if (quantity > 0) return <Counter quantity={quantity} onPlus={onPlus} onMinus={onMinus} />;
  return (
    <ZOVButton secondary uppercase text={buttonText} loading={loading} onPress={onPlus} containerStyle={buttonStyle} />
  );
}

const styles = createStyles({
  circle: { width: 40, height: 40, borderRadius: 20, borderWidth: 1 },
});
