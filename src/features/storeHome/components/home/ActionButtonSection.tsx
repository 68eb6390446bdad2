/*
 * Draws the grocery home's three shortcuts side by side: offers, products bought before, and
 * orders. Each press dispatches its own load, and the offers shortcut also opens its list from
 * here. The component takes no props and reads nothing from the state, so its look is the same for
 * every customer.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { ZOVActionButton } from '@/components/buttons/ZOVActionButton';
import { ZOVAnalyticsShowcaseNameTypeEnum } from '@/core/enums/ZOVAnalyticsShowcaseNameTypeEnum';
import { pushToProductsListOffer } from '@/core/navigation/ecomStack';
import { useAppDispatch } from '@/core/state';
import { fetchBoughtProducts } from '@/features/bought/actions';
import { shortcutShowcase } from '@/features/department/useDepartmentOrderButton';
import { fetchMyOrders } from '@/features/myOrders/actions';
import { loadOffers } from '@/features/offers/actions';
import { sheet, styleText } from '@/theme/sheet';

/**
 * Both showcase descriptions are constants, made once when the module loads. This one travels with
 * the navigation to the offers, while `orders` goes into the request for the orders.
 */
const offers = shortcutShowcase(ZOVAnalyticsShowcaseNameTypeEnum.HORIZONTAL_MENU_OFFER_NAME);
const orders = shortcutShowcase(ZOVAnalyticsShowcaseNameTypeEnum.HORIZONTAL_MENU_ORDERS_NAME);
const OFFERS_PER_PAGE = 15;

/** The shortcuts of the grocery store's home. */
export function ActionButton() {
  const dispatch = useAppDispatch();
  // Spread into all three buttons, so they can't drift apart. `styles` is declared further down,
  // which works because it is read at render time, after the module has run.
  const look = { iconStyle: styles.icon, textStyle: styles.title } as const;
  return (
    <View style={styles.row}>
      <View style={styles.cell}>
        <ZOVActionButton
          {...look}
          title="actionbuttonsection:offer"
          iconName="percent"
          buttonColor={styleText('$offerActionButtonColor')}
          onPress={() => {
            // The load is dispatched before the list is pushed, so the request is already under
            // way when that screen opens. Here `OFFERS_PER_PAGE` asks for 15.
            dispatch(loadOffers(null, -1, OFFERS_PER_PAGE, ''));
            pushToProductsListOffer({ analyticsShowcaseData: offers });
          }}
        />
      </View>
      <View style={[styles.cell, styles.next]}>
        <ZOVActionButton
          {...look}
          title="actionbuttonsection:bought"
          iconName="paper2"
          buttonColor={styleText('$ecommercePrimaryColor')}
          onPress={() => dispatch(fetchBoughtProducts())}
        />
      </View>
      <View style={[styles.cell, styles.next]}>
        <ZOVActionButton
          {...look}
          title="actionbuttonsection:orders"
          iconName="order"
          buttonColor={styleText('$ecommercePrimaryColor')}
          onPress={() => dispatch(fetchMyOrders(orders, true, 0))}
        />
      </View>
    </View>
  );
}

/**
 * Without props there is nothing to compare, so a new render of the home, for instance after a
 * cart change, passes this row by.
 */
export const ActionButtonSection = memo(ActionButton);

/**
 * The cells share the width equally. `next` draws a line on the left of the second and third cell,
 * which gives two dividers for three cells; a further cell needs it too.
 */
const styles = sheet({
  row: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '$aluminumV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  cell: { flex: 1, paddingVertical: 12 },
  next: { borderLeftWidth: 1, borderLeftColor: '$aluminumV2Colors' },
  icon: { fontSize: 42 },
  title: { fontSize: 14, lineHeight: 16, fontFamily: '$primaryFontMediumV2Fonts', color: '$graphiteV2Colors' },
});
