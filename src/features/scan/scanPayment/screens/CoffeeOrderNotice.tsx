import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { MainButton } from '@/features/scan/frame/MainButton';
import { sendCoffeeOrder } from '@/features/scan/scanCart/actions';
import { sheet } from '@/theme/sheet';

/** The coffee is paid, but the counter doesn't know of it. */
export function CoffeeOrderNotice() {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(({ scanCart }) => scanCart.hasCoffeeOrderFailed);
  if (!hasFailed) return null;
  return (
    <ZOVCard base accessibilityRole="alert" style={styles.card}>
      <ZOVText v4 semiBold center textKey="scan-and-go:coffee-order:failed:title" style={styles.title} />
      <ZOVText v4 center textKey="scan-and-go:coffee-order:failed:text" style={styles.text} />
      <MainButton text="scan-and-go:coffee-order:failed:button" onPress={() => dispatch(sendCoffeeOrder())} />
    </ZOVCard>
  );
}

const styles = sheet({
  card: { alignSelf: 'stretch', gap: 8, padding: 16 },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { marginBottom: 8, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
