/*
 * Shows offer cards in a grid and, separately, the detail that opens from a card. Sample offers go
 * through the Offer model with its field map, and card wraps each one with empty handlers. The
 * Redux state is the initial state of the real feature reducers, frozen in two stores: one idle,
 * one with an activation under way. OfferCards lists the offers under these stores, while
 * OfferDetails mounts one card at a time through Opened, which clicks it open after mount.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { core } from '@/app/store/core';
import { OfferMapIn } from '@/core/models/fieldMaps';
import { Offer } from '@/core/models/Offer';
import { ecomCore } from '@/core/shop';
import type { RootState } from '@/core/state';
import { cart } from '@/features/checkout/cart';
import { guidedPurchaseFidelity } from '@/features/promotions/discountsTab';
import { guidedPurchase } from '@/features/promotions/personalOffers';
import { ZOVVerticalDiscountCardWrapper } from '@/features/promotions/personalOffers/card/ZOVVerticalDiscountCardWrapper';
import { guidedPurchaseStore } from '@/features/promotions/shopOffers';
import { createStyles } from '@/theme/createStyles';

import { phones } from './Phones';
import { Section } from './Section';

/**
 * Passed for every card callback, so activating or fetching never leaves this sheet.
 */
const ignore = () => {};
/**
 * Name and picture both cycle with i % 3, so they stay matched. The plu rises by 7 from 510233,
 * giving 510240 for the second. Odd entries have an original price of 10.9 above the price of 8.9;
 * even ones have 0.
 */
const products = Array.from({ length: 30 }, (_, i) => ({
  plu: 510233 + i * 7,
  name: ['Iogurte natural integral 170 g', 'Manteiga com sal pote 200 g', 'Queijo prato fatiado 150 g'][i % 3]!,
  image: `/api/image/produtos/${['iogurte', 'manteiga', 'queijo'][i % 3]}.svg`,
  ecom: { id: i, stock: true, price: 8.9, originalPrice: i % 2 ? 10.9 : 0 },
}));

/**
 * Because fields is spread last, it can replace any default, but only at the top level: passing
 * dynamicType: { code: 'DT03' } drops both default quantities. A nested object must therefore be
 * given whole. The end date and endDateDays are separate fixed values, so adjust them together.
 */
const offer = (id: string, description: string, picture: string, fields: object = {}) =>
  new Offer(
    {
      id,
      categoryId: 12,
      origin: 'MD',
      kind: 'BUYS',
      description,
      image: `/api/image/produtos/${picture}.svg`,
      endDate: '2027-01-10T23:59:59.000',
      endDateDays: 11,
      buyLimit: 3,
      buyLimitUsed: 0,
      dynamicType: { code: 'DT02', quantityPurchase: 2, quantityWon: 1 },
      price: { initialValue: 19.9, value: 14.92, discount: 25 },
      mainProduct: { plu: 784512, unit: 'unidade' },
      externalId: { campaignId: 48213, version: 2 },
      onlineSellingAllowed: true,
      ...fields,
    },
    OfferMapIn,
  );
const coffee = 'Café torrado e moído tradicional 500 g';
/**
 * Presence of this field is the only difference in data, besides the id, between the 'active'
 * offer and the 'open' one.
 */
const activatedAt = '2026-12-30T09:41:00.000';
/**
 * Spread into offers that cover many products. All of them share the one products array, so it
 * should not be changed in place.
 */
const several = { multipleProducts: true, products, currentPage: 0 };
/**
 * Used whole by the 'store' offer. The 'leaflet' offer spreads it first and then sets its own
 * price, keeping just the origin and kind.
 */
const olive = { origin: 'ECOM', kind: 'DEFAULT', price: { initialValue: 39.9, value: 31.92, discount: 20 } };

/**
 * Order and ids are both relied on below: the activation section takes the first four, and the
 * detail scenes pick positions 0, 1, 3, 6 and 7. Add new offers at the end. The id 'busy' must
 * match the one given to the busy store.
 */
const offers = [
  offer('open', coffee, 'cafe'),
  offer('busy', coffee, 'cafe'),
  offer('active', coffee, 'cafe', { activatedAt }),
  offer('store', 'Azeite de oliva extra virgem 500 ml', 'azeite', olive),
  offer('gold', 'Espumante brut 750 ml', 'espumante', { tags: ['GOLDEN_CARD'] }),
  offer('friday', 'Shampoo aloe vera 350 ml', 'shampoo', {
    tags: ['BLACK_FRIDAY'],
    dynamicType: { code: 'DT05', quantityPurchase: 2 },
  }),
  offer('wholesale', 'Óleo de soja 900 ml', 'oleo', { kind: 'WHOLESALE' }),
  offer('several', 'Laticínios selecionados', 'iogurte', several),
  offer('pack', 'Macarrão espaguete com ovos 500 g', 'macarrao', {
    dynamicType: { code: 'DT04', quantityPurchase: 2, quantityWon: 1 },
  }),
  offer('rule', 'Azeite de oliva extra virgem português de primeira prensagem a frio 500 ml', 'azeite', {
    kind: 'KILLER',
    dynamicType: { code: 'DT11', quantityPurchase: 3 },
  }),
  offer('absolute', 'Vinho tinto malbec reserva 750 ml', 'vinho-tinto', {
    nur: true,
    kind: 'DEFAULT',
    dynamicType: { code: 'DT03' },
    price: { initialValue: 69.9, value: 59.9, nurValue: 59.9, discount: 10 },
  }),
  offer('leaflet', 'Banana prata 1 kg', 'banana', {
    ...olive,
    clientType: 'LOYALTY',
    price: { initialValue: 5.9, value: 5.9, loyaltyValue: 4.9, discount: 15 },
    onlineSellingAllowed: false,
  }),
];

/**
 * Every hub contributes its reducers to the combined state. They are merged into one object, so if
 * two hubs used the same key the later one would win.
 */
const hubs = [core, ecomCore, cart, guidedPurchase, guidedPurchaseFidelity, guidedPurchaseStore];
/**
 * Calling the combined reducer with undefined state makes each slice return its initial state,
 * which avoids writing the whole state by hand.
 */
const state = combineReducers(Object.assign({}, ...hubs.map(({ reducers }) => reducers)))(undefined, {
  type: '',
}) as Partial<RootState>;
/**
 * Copies the initial state and replaces a single field of guidedPurchase, keeping the others. The
 * reducer ignores its arguments, so dispatched actions change nothing.
 */
const storeWith = (discountActivating: string | null) =>
  createStore(() => ({ ...state, guidedPurchase: { ...state.guidedPurchase, discountActivating } }));
/**
 * The value is an offer id: with 'busy', the second offer is the one being activated while its
 * neighbours are not. Null means no activation.
 */
const [idle, busy] = [storeWith(null), storeWith('busy')];

/**
 * Uses the offer's id as the React key, so ids have to be unique within a list. The second
 * argument switches to the in-shop form and is left out for the ordinary card.
 */
const card = (data: Offer, isInShop = false) => (
  <ZOVVerticalDiscountCardWrapper
    key={data.id}
    data={data}
    categoryName="Mercearia"
    isGuidedPurchaseStore={isInShop}
    handleButtonAction={ignore}
    navigateToEcom={ignore}
    fetchProducts={ignore}
    fetchProductsFiltered={ignore}
    resetPromotionsProductsFilter={ignore}
  />
);

/** An offer's card in each of its states. */
export const OfferCards = () => (
  <View style={styles.page}>
    <Section title="ZOVVerticalDiscountCardWrapper">
      <Provider store={idle}>
        <View style={styles.cards}>{offers.map((data) => card(data))}</View>
      </Provider>
    </Section>
    <Section title="while one is being activated">
      <Provider store={busy}>
        <View style={styles.cards}>{offers.slice(0, 4).map((data) => card(data))}</View>
      </Provider>
    </Section>
    <Section title="in the shop">
      <Provider store={idle}>
        <View style={styles.cards}>{offers.map((data) => card(data, true))}</View>
      </Provider>
    </Section>
  </View>
);

/** Opens the offer's detail by pressing its picture. */
function Opened({ data, isInShop = false, store = idle }: { data: Offer; isInShop?: boolean; store?: typeof idle }) {
  // Runs once per mount, so a later render does not press the card again.
  useEffect(() => {
    // Clicks the first element in the document with tabindex 0, so nothing focusable by that
    // attribute may come before the card's picture. If nothing matches after 200 ms, the detail
    // stays closed.
    const timer = setTimeout(() => document.querySelector<HTMLElement>('[tabindex="0"]')?.click(), 200);
    // Stops the click if the scene is removed before the wait ends.
    return () => clearTimeout(timer);
  }, []);
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <View style={styles.page}>{card(data, isInShop)}</View>
      </Provider>
    </SafeAreaProvider>
  );
}
/**
 * The discount of 10 goes with a price that falls from 69.9 to 59.9, so here it is an amount; in
 * the default offer, 25 goes with 19.9 to 14.92 and is a percentage. One of the 3 allowed
 * purchases is already used.
 */
const wine = {
  prohibitedToMinors: true,
  activatedAt,
  buyLimitUsed: 1,
  dynamicType: { code: 'DT03' },
  price: { initialValue: 69.9, value: 59.9, discount: 10 },
};

export const OfferDetails = phones({
  personal: () => <Opened data={offers[0]!} />,
  // Needs both halves: the offer with id 'busy' and the store that names this id as being
  // activated.
  busy: () => <Opened data={offers[1]!} store={busy} />,
  activated: () => <Opened data={offer('wine', 'Vinho tinto seco malbec reserva 750 ml', 'vinho-tinto', wine)} />,
  store: () => <Opened data={offers[3]!} />,
  several: () => <Opened data={offer('several', 'Laticínios selecionados', 'iogurte', several)} />,
  // Spreads several and then sets products to undefined, so the offer still says it has multiple
  // products but has no list of them.
  none: () => (
    <Opened data={offer('none', 'Laticínios selecionados', 'iogurte', { ...several, products: undefined })} />
  ),
  'in the shop': () => <Opened data={offers[6]!} isInShop />,
  'several in the shop': () => <Opened data={offers[7]!} isInShop />,
});

/**
 * The cards wrap onto new lines, so the grid adapts to the width of the sheet.
 */
const styles = createStyles({
  page: { backgroundColor: '$pearlV2Colors' },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingLeft: 8 },
});
