import { useCallback, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { useHasFailed } from '@/components/hooks/useHasFailed';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { pushToCozivoOrdersCategoryList } from '@/core/navigation/cozivoOrdersStack';
import type { ShortcutConfig } from '@/core/shop/shortcut';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchCategorieOrderCozivo } from '@/features/catalogue/categories/actions';
import { selectCozivoCategories } from '@/features/catalogue/categories/selectors';
import { ProductShowCase } from '@/features/catalogue/products/list/ProductShowCase';
import { SkeletonShowCase } from '@/features/catalogue/products/list/SkeletonShowCase';
import { withCart } from '@/features/checkout/cart/sheet/withCart';
import { DepartmentHome } from '@/features/shops/department/home/DepartmentHome';
import { remountOnStoreChange } from '@/features/shops/department/home/remountOnStoreChange';
import { createStyles } from '@/theme/createStyles';

import { HowItWorksModal } from '../components/HowItWorksModal';

const HOME_CATEGORY = '/encomendas';
const openCategories = () => pushToCozivoOrdersCategoryList();

/** Dishes of the first category, with a button to all dishes. */
function Dishes() {
  const dispatch = useAppDispatch();
  const { homeCategory, isLoadingCategories } = useAppSelector(selectCozivoCategories);
  const hasFailed = useHasFailed(isLoadingCategories, homeCategory);
  const load = useCallback(() => void dispatch(fetchCategorieOrderCozivo(HOME_CATEGORY)), [dispatch]);
  useEffect(load, [load]);

  if (isLoadingCategories) return <SkeletonShowCase />;
  const { products = [] } = homeCategory;
  return (
    <View style={styles.dishes}>
      {products.length > 0 ? (
        <ProductShowCase products={products} handleSeeMoreButton={openCategories} />
      ) : (
        hasFailed && <LoadFailed onRetry={load} />
      )}
      <ZOVButton
        large
        text="continue-to-orders"
        rightIcon="chevron-right"
        color="$cozivoPrimaryColor"
        onPress={openCategories}
        containerStyle={styles.goOn}
      />
    </View>
  );
}

/** Home of the meal-kit store, whose dishes are ordered some days ahead. */
function CozivoHomeScreen() {
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const shortcuts = useMemo<readonly ShortcutConfig[]>(
    () => [
      {
        iconName: 'info',
        title: 'common:how-it-works',
        buttonColor: '$cozivoSecondaryColor',
        onPress: () => setIsHelpOpen((isOpen) => !isOpen),
      },
    ],
    [],
  );
  return (
    <>
      <DepartmentHome ecomType={ZOVEcomTypeEnum.COZIVO_ORDERS} shortcuts={shortcuts}>
        <Dishes />
      </DepartmentHome>
      <HowItWorksModal isVisible={isHelpOpen} onClose={() => setIsHelpOpen(false)} />
    </>
  );
}

const styles = createStyles({
  dishes: { paddingVertical: 8 },
  goOn: { marginHorizontal: 16 },
  sign: { marginRight: 16, color: '$secondaryBackgroundColor' },
});

export const CozivoHomeScreenConnected = withCart(
  withBaseScreen(remountOnStoreChange(CozivoHomeScreen), {
    reportsOpening: true,
    topBar: { rightButtons: [{ component: () => <ZOVIcon name="rotisserie" size={24} style={styles.sign} /> }] },
    layout: { hasTabBar: false },
  }),
);
