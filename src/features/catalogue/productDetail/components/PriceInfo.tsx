/*
 * Draws the price block of one offer: an optional earlier price, the selling price, and a summary
 * of the instalments. `PriceInfo` hands the options to `InstallmentSummary`, which takes its
 * headline from the first option and passes the full list to `InstallmentSection`. Nothing is
 * fetched or stored here. The loader shows while options are loading and the list is still empty,
 * so options that are already there stay visible during a reload.
 */
import { StyleSheet, View } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import type { SellInfo } from '@/core/models/CategoryProduct';
import type { InstallmentOption } from '@/features/catalogue/products/ProductService';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { InstallmentSection } from './InstallmentSection';

interface SummaryProps {
  readonly productInstallmentOptions: readonly InstallmentOption[];
}

function InstallmentSummary({ productInstallmentOptions }: SummaryProps) {
  // The headline's count is the length of the first option's `priceTree`, and its amount is the
  // price in the last entry. With 10 entries it shows 10 and the tenth entry's price.
  const [first] = productInstallmentOptions;
  // An empty list leaves `first` undefined, and neither the headline nor the section is drawn.
  if (!first) return null;
  return (
    <>
      <ZOVText
        v4
        bold
        textKey="store-product-detail:installment-text"
        textParams={{
          installmentsQuantity: first.priceTree.length,
          installmentPrice: Money.reais(first.priceTree.at(-1)?.price),
        }}
        style={styles.note}
      />
      <InstallmentSection productInstallmentOptions={productInstallmentOptions} />
    </>
  );
}

interface Props extends Partial<SummaryProps> {
  readonly isLoadingInstallmentOptions?: boolean;
  /** Offer of one seller. */
  readonly product: Pick<SellInfo, 'sellPrice' | 'priceFrom'>;
}

/**
 * One shared array, so that a missing prop gives the same reference in each render. A literal `[]`
 * as the default would be a new array each time.
 */
const none: readonly InstallmentOption[] = [];

export const PriceInfo = ({
  product: { sellPrice, priceFrom },
  productInstallmentOptions = none,
  isLoadingInstallmentOptions = false,
}: Props) => (
  <View style={styles.prices}>
    {!!priceFrom && (
      <ZOVText
        v4
        bold
        textKey="store-product-detail:price-from"
        textParams={{ priceFrom: Money.reais(priceFrom) }}
        style={styles.note}
      />
    )}
    <View style={layout.price}>
      <Reais size={24} value={sellPrice} />
      {/* In the price's row: most products have no instalments, and a row of its own would move the counter down and up again. */}
      {isLoadingInstallmentOptions && productInstallmentOptions.length === 0 && (
        <ZOVLoader size="small" style={layout.loader} />
      )}
    </View>
    <InstallmentSummary productInstallmentOptions={productInstallmentOptions} />
  </View>
);

const layout = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  loader: { height: 20, flex: 0 },
});
const styles = createStyles({
  prices: { marginTop: 10 },
  note: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors', fontVariant: ['tabular-nums'] },
});
