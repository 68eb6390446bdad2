/*
 * Turns a delivery price into a label and renders it. The wording is a separate export, so that a
 * card can speak the same price it shows.
 */
import { ZOVText } from '@/components/text/ZOVText';
import { createStoreStyles } from '@/theme/storeColors';
import { Money } from '@/utils/Money';

/**
 * Zero counts as free, just like null and undefined.
 */
export const freightText = (price: number | null | undefined) => (price ? Money.reais(price) : 'common:free');

/** Price of a delivery. */
export const FreightValue = ({ price }: { readonly price?: number | null | undefined }) => {
  const styles = useStyles();
  return (
    <ZOVText v4 bold accessible={false} textKey={freightText(price)} style={[styles.price, !price && styles.free]} />
  );
};

const useStyles = createStoreStyles({
  price: { flexShrink: 0, fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: '$graphiteV2Colors' },
  free: { color: '$ecommercePrimaryColor' },
});
