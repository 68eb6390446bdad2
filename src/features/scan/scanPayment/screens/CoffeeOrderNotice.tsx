/*
 * Renders an alert card from two flags of the cart state, with a button that dispatches
 * sendCoffeeOrder, and renders nothing while hasCoffeeOrderFailed is unset.
 */
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { MainButton } from '@/features/scan/frame/MainButton';
import { sendCoffeeOrder } from '@/features/scan/scanCart/actions';
import { selectScanCartState } from '@/features/scan/scanCart/selectors';
import { createStyles } from '@/theme/createStyles';

/** Shown when the coffee is paid, but its order may not have reached the coffee counter. */
export function CoffeeOrderNotice() {
  const dispatch = useAppDispatch();
  const { hasCoffeeOrderFailed, isCoffeeOrderUnknown } = useAppSelector(selectScanCartState);
  if (!hasCoffeeOrderFailed) return null;
  // Picks only the wording: with isCoffeeOrderUnknown set, the title key becomes
  // scan-and-go:coffee-order:unknown:title. The flag has no effect unless hasCoffeeOrderFailed is
  // set too, and the button keeps its `failed` label in both cases.
  const outcome = isCoffeeOrderUnknown ? 'unknown' : 'failed';
  return (
    <ZOVCard base accessibilityRole="alert" style={styles.card}>
      <ZOVText v4 semiBold center textKey={`scan-and-go:coffee-order:${outcome}:title`} style={styles.title} />
      <ZOVText v4 center textKey={`scan-and-go:coffee-order:${outcome}:text`} style={styles.text} />
      <MainButton text="scan-and-go:coffee-order:failed:button" onPress={() => dispatch(sendCoffeeOrder())} />
    </ZOVCard>
  );
}

const styles = createStyles({
  card: { alignSelf: 'stretch', gap: 8, padding: 16 },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { marginBottom: 8, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
