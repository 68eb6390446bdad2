import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { selectSubscription } from '../selectors';
import { ZOVCardProductList } from './ZOVCardProductList';
import { ZOVOrderSummary } from './ZOVOrderSummary';

/** Products of a scheduled purchase, with the costs of each delivery. */
export function ScheduledPurchaseProductListScreenConnected() {
  const { products, subtotal = 0, saved = 0, freight = 0, total = 0 } = useAppSelector(selectSubscription);
  const ecomType = useAppSelector(selectCurrentRunning) ?? undefined;
  if (products.length === 0) {
    return (
      <View style={styles.empty}>
        <ZOVIcon name="emptyEcomCart" size={120} />
        <ZOVText v4 semiBold center textKey="cart:empty:title" style={styles.title} />
      </View>
    );
  }
  return (
    <>
      {products.map((product, at) => (
        <ZOVCardProductList
          key={product.sku}
          product={product}
          subscriptionProducts={products}
          ecomType={ecomType}
          first={at === 0}
          last={at === products.length - 1}
        />
      ))}
      <ZOVOrderSummary subTotal={subtotal} saved={saved} freight={freight} total={total} />
    </>
  );
}

const styles = createStyles({
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  title: { maxWidth: 234, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
});
