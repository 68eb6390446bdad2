import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { createStyles } from '@/theme/createStyles';

/**
 * Three cards; the numbers serve as React keys.
 */
const cards = [0, 1, 2];

/** Skeleton of the list of purchases. */
export const OrdersContentLoader = () =>
  cards.map((card) => (
    <ZOVCard key={card} base style={styles.card}>
      <ZOVContentLoader style={styles.long} />
      <ZOVContentLoader style={styles.short} />
    </ZOVCard>
  ));

const styles = createStyles({
  card: { gap: 16, padding: 16, paddingVertical: 32 },
  long: { width: '70%', height: 12 },
  short: { width: '40%', height: 12 },
});
