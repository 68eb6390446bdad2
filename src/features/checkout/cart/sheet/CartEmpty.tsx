/*
 * Fills the cart's place when there is nothing in it: a picture with a title in the middle and a
 * button back to the shop at the bottom. The running shop picks the picture, the store colours the
 * button, and the cart's loading flag shows on it. `closeCart` goes through the navigation hook,
 * which returns the button's handler.
 */
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useBackToShopNavigation } from '@/core/shop/useBackToShopNavigation';
import { useAppSelector } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { selectIsCartLoading } from '../selectors';
import { useStoreColor } from '../useStoreColor';
import { useCartEdges } from './footerHeight';

/**
 * Chosen by brand once, when the module loads; whether the wine shop is running is checked on each
 * render.
 */
const wineCart = brandSelect<IconName>({ ru: 'emptyEcomCartAdega', ke: 'holder-cart-adega' });

export function CartEmpty({ closeCart }: { readonly closeCart: () => void }) {
  const color = useStoreColor();
  const isAdega = useAppSelector(selectCurrentRunning) === ZOVEcomTypeEnum.ADEGA;
  const isLoading = useAppSelector(selectIsCartLoading);
  // Comes on top of the page margin, so that the button keeps its distance from the lower edge.
  const { bottom } = useCartEdges();
  const goToShop = useBackToShopNavigation(closeCart);
  return (
    <View style={[styles.page, { paddingBottom: PAGE_MARGIN + bottom }]}>
      <View style={styles.middle}>
        <ZOVIcon name={isAdega ? wineCart : 'emptyEcomCart'} size={120} />
        <ZOVText v4 semiBold center textKey="cart:empty:title" style={styles.title} />
      </View>
      <ZOVButton
        large
        text="cart:empty:go-back-to-shopping"
        leftIcon="chevron-left"
        color={color}
        loading={isLoading}
        onPress={goToShop}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, padding: PAGE_MARGIN, backgroundColor: '$pearlV2Colors' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  title: { maxWidth: 234, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  button: { margin: 0 },
});
