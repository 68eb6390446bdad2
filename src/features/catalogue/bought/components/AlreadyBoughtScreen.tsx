/*
 * Draws the page of bought products in one of four states, tried in this order: placeholders while
 * loading, the list, a failure notice with a retry, and a message for a customer without
 * purchases. The state comes from the bought slice, and the retry dispatches the fetch action
 * again. Products are grouped by shelf before they reach the list.
 */
import { useMemo } from 'react';
import { type StyleProp, type TextStyle, useWindowDimensions, View } from 'react-native';

import { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { LocationNotice } from '@/components/notices/LocationNotice';
import { ZOVStoreHeaderSubtitle } from '@/components/shop/ZOVStoreHeaderSubtitle';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { SkeletonProducts } from '@/features/catalogue/products/list/SkeletonProducts';
import { ZOVProductList } from '@/features/catalogue/products/list/ZOVProductList';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { fetchBoughtProducts } from '../actions';
import { selectBought } from '../selectors';
import { groupByShelf } from './groupByShelf';

interface Props {
  /** Shown above the text when the customer hasn't bought anything yet. */
  readonly noBoughtIconName?: IconName | undefined;
  readonly crumbStyle?: StyleProp<TextStyle>;
}

/**
 * The crumb names the page that is already open, so a press does nothing. Defined outside the
 * component, the array stays the same between renders.
 */
const history = [{ name: 'alreadybought:crumbs:name', onPress() {} }];
/**
 * Windows narrower than this get smaller margins beside the hint: a width of 360 gives 20 on each
 * side, and 370 already gives 40.
 */
const NARROW_WIDTH = 370;

/** Products that the customer buys most, grouped by shelf. */
export function AlreadyBoughtScreen({ noBoughtIconName = 'holder-cart', crumbStyle }: Props) {
  const dispatch = useAppDispatch();
  // The order of the checks matters. Loading comes first, so a refresh covers a loaded list with
  // placeholders. Products come before the failure, so a list kept after a failed refresh is shown
  // again instead of the notice.
  const { boughtProducts, isLoadingBoughtProducts, hasFailed } = useAppSelector(selectBought);
  return (
    <>
      <ZOVStoreHeaderSubtitle hideFilterButton hasSubcategory={false} history={history} textStyle={crumbStyle} />
      <LocationNotice />
      {isLoadingBoughtProducts ? (
        <SkeletonProducts />
      ) : boughtProducts.length > 0 ? (
        <BoughtProductsSection />
      ) : hasFailed ? (
        <LoadFailed onRetry={() => dispatch(fetchBoughtProducts())} />
      ) : (
        <NoBoughtProductsSection iconName={noBoughtIconName} />
      )}
    </>
  );
}

/**
 * Rendered only when there is at least one product, so it has no case for an empty list.
 */
function BoughtProductsSection() {
  const { boughtProducts } = useAppSelector(selectBought);
  // Groups again only when the reducer stores another array. A change of the flags alone keeps the
  // old one.
  const groups = useMemo(() => groupByShelf(boughtProducts), [boughtProducts]);
  const marginHorizontal = useWindowDimensions().width < NARROW_WIDTH ? 20 : 40;
  return (
    <ZOVProductList
      groupItems
      data={groups}
      ListHeaderComponent={
        <ZOVText v4 center textKey="alreadybought:tab:subtitle" style={[styles.hint, { marginHorizontal }]} />
      }
    />
  );
}

/**
 * Reached when the list is empty, nothing is loading and no failure is recorded. The icon comes
 * from the caller, since it depends on the shop.
 */
const NoBoughtProductsSection = ({ iconName }: { readonly iconName: IconName }) => (
  <>
    <View style={styles.nothing}>
      <ZOVIcon name={iconName} size={120} />
      <ZOVText
        v4
        semiBold
        center
        accessibilityRole="header"
        textKey="productslistscreen:bought:noproducts:no-order"
        style={styles.title}
      />
      <ZOVText v4 center textKey="productslistscreen:bought:noproducts:no-shopping-yet" style={styles.text} />
      <ZOVText v4 center textKey="productslistscreen:bought:noproducts:explore-offers" style={styles.text} />
      <ZOVText v4 center textKey="productslistscreen:bought:noproducts:cart-items" style={styles.text} />
    </View>
    <ZOVStoreButtonFooter title="productslistscreen:bought:goback" onPress={goBack} />
  </>
);

const styles = createStyles({
  hint: { marginBottom: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  title: { marginTop: 24, marginBottom: 8, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
