/*
 * Link that takes the customer back to the shop for more products; `closeCart` is handed to the
 * navigation hook.
 */
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import { useBackToShopNavigation } from '@/core/shop/useBackToShopNavigation';
import { createStoreStyles } from '@/theme/storeColors';

export function AddMoreProducts({ closeCart }: { readonly closeCart: () => void }) {
  const styles = useStyles();
  const goToShop = useBackToShopNavigation(closeCart);
  return (
    <ZOVTouchable onPress={goToShop} accessibilityLabel="cart:products:add-more-products" style={styles.touch}>
      <ZOVText v4 medium accessible={false} textKey="cart:products:add-more-products" style={styles.text} />
    </ZOVTouchable>
  );
}

/**
 * The touch area is at least 44 high, but the margins take 8 off above and below, so it fills only
 * 28 of the column.
 */
const useStyles = createStoreStyles({
  touch: { flexShrink: 1, minHeight: 44, marginVertical: -8, alignSelf: 'flex-end', justifyContent: 'center' },
  text: { textAlign: 'right', fontSize: 14, lineHeight: 20, color: '$lightBlue' },
});
