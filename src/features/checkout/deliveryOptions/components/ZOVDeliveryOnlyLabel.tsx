import { ZOVText } from '@/components/text/ZOVText';
import { sheet } from '@/theme/sheet';

/** Marks a product that can't be picked up in a store. */
export const ZOVDeliveryOnlyLabel = () => <ZOVText v4 bold textKey="delivery:delivery-only" style={styles.text} />;

const styles = sheet({ text: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' } });
