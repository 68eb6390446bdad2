/*
 * Shows product lists long enough to scroll, and a page of text blocks. Seven sample offers are
 * repeated into 5000 products, which the flat state passes whole and the sections state cuts into
 * shelves. Both render their rows through renderProduct, inside a Provider with a store that never
 * changes. Scrolled sits beside the list and finds it in the page by its test ID, so that ID must
 * stay "products" in both. The texts state uses neither the store nor the scrolling.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVBackToTopList } from '@/components/lists/ZOVBackToTopList';
import { ZOVKeyValueList } from '@/components/lists/ZOVKeyValueList';
import { ZOVHTMLTextBlock } from '@/components/text/ZOVHTMLTextBlock';
import { ZOVText } from '@/components/text/ZOVText';
import { CategoryProduct } from '@/core/models/CategoryProduct';
import { ZOVCardProduct } from '@/features/catalogue/products/card/ZOVCardProduct';
import { CartReducer } from '@/features/checkout/cart/CartReducer';
import { createStyles } from '@/theme/createStyles';

import { phones } from './Phones';

/**
 * Calling the cart reducer with undefined yields its own initial state, so the cart here has the
 * shape that the reducer defines. The cast is there because 'start' isn't one of the actions it
 * declares.
 */
const state = { deliveryOptions: {}, cart: CartReducer(undefined, { type: 'start' } as never) };
/**
 * Returns the same object for any action, so selectors see no change and a dispatch from a product
 * card has no effect.
 */
const store = createStore(() => state);
const shelves = ['Mercearia', 'Hortifruti', 'Frios e laticínios'];

/**
 * Each entry stands for a different kind of price, and the figures agree with each other. Three
 * for the price of two makes 18.90 × 2 / 3 = 12.60 a unit, 25% off 6.49 gives 4.87, and half off
 * the second yogurt gives (3.49 + 1.745) / 2, or 2.62. Change the amounts of an offer together.
 */
const offers = [
  {
    picture: 'cafe',
    name: 'Café Torrado e Moído Torra Média',
    price: 18.9,
    promotion: { promotionQuantityBuy: 3, promotionQuantityPayFor: 2, unitPrice: 12.6 },
  },
  {
    picture: 'leite',
    name: 'Leite Integral com Tampa de Rosca',
    price: 4.87,
    priceFrom: 6.49,
    promotion: { promotionPercentOff: 25, promotionPercentOffOnUnity: 1 },
  },
  { picture: 'arroz', name: 'Arroz Agulhinha Tipo 1', price: 28.9, steps: [{ quantity: 3, price: 25.9 }] },
  { picture: 'banana', name: 'Banana Prata', price: 6.99 },
  {
    picture: 'iogurte',
    name: 'Iogurte Natural Integral',
    price: 3.49,
    promotion: { promotionPercentOff: 50, promotionPercentOffOnUnity: 2, unitPrice: 2.62 },
  },
  { picture: 'queijo', name: 'Queijo Prato Fatiado', price: 12.49, stock: false },
  { picture: 'tomate', name: 'Tomate Italiano', price: 8.99 },
];
const products = Array.from({ length: 5000 }, (_, at) => {
  // The remainder walks through the seven offers again and again, so index 7 is coffee once more.
  // It always falls within the array, which the exclamation mark tells the compiler. Stock counts
  // as true unless an offer says otherwise.
  const { picture, name, price, priceFrom, promotion, steps, stock = true } = offers[at % offers.length]!;
  // The position goes into both id and name, which makes repeated offers distinct: index 7 has the
  // id 8. The lists use the id as key, so it must stay unique. An offer without a promotion passes
  // undefined, not an empty list.
  return new CategoryProduct({
    id: at + 1,
    name: `${name} ${at + 1}`,
    sellPrice: price,
    priceFrom,
    stock,
    productImages: [`/produtos/${picture}.svg`],
    productPromotions: promotion && [promotion],
    progressivePriceList: steps,
    attributes: { volume: '500g' },
  });
});

/** Scrolls down and then up a little, which shows the button back to the top. */
function Scrolled() {
  useEffect(() => {
    // Holds the latest timer only. That is enough for the cleanup, because a step is scheduled
    // after the one before has run.
    let timer: ReturnType<typeof setTimeout>;
    // Each step waits for the one before: a list that is still rendering would treat them as one.
    const move = ([top, ...others]: readonly number[]) => {
      // Ends the chain when no positions are left. Comparing with undefined, not testing for a
      // falsy value, means that 0 would still count as a position.
      if (top === undefined) return;
      timer = setTimeout(() => {
        // Looked up anew at each step, so a list that appears late misses the earlier moves but
        // still gets the rest.
        const list = document.querySelector('[data-testid="products"]');
        if (list) list.scrollTop = top;
        move(others);
      }, 300);
    };
    // The moves come at about 300, 600 and 900 ms. The last two go up by 50 each, which makes the
    // final direction upward, far from the top.
    move([2000, 1950, 1900]);
    return () => clearTimeout(timer);
  }, []);
  return null;
}

const renderProduct = ({ item }: { item: CategoryProduct }) => (
  <View style={styles.row} testID="row">
    <ZOVCardProduct product={item} testID="" />
  </View>
);

export const KitLongLists = phones({
  flat: () => (
    <Provider store={store}>
      <Scrolled />
      <ZOVBackToTopList
        listType="FlatList"
        testID="products"
        data={products}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderProduct}
      />
    </Provider>
  ),
  // Shelf number at takes the 20 products from at × 20, so the three shelves hold the ids 1 to 20,
  // 21 to 40 and 41 to 60, with no key repeated between them. With sticky headers off, the titles
  // scroll away with their rows.
  sections: () => (
    <Provider store={store}>
      <Scrolled />
      <ZOVBackToTopList
        listType="SectionList"
        testID="products"
        sections={shelves.map((title, at) => ({ title, data: products.slice(at * 20, at * 20 + 20) }))}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderProduct}
        renderSectionHeader={({ section }) => <ZOVText bold textKey={section.title} style={{ margin: 13 }} />}
        stickySectionHeadersEnabled={false}
      />
    </Provider>
  ),
  // The HTML samples mix headings, breaks, list items and nested bold text. The last paragraph has
  // a bare "<" followed by a space, which HTML reads as text and not as the start of a tag.
  texts: () => (
    <ZOVScrollView contentContainerStyle={styles.texts}>
      <ZOVKeyValueList
        title="Características"
        titleStyle={{ marginBottom: 12 }}
        itemKeyStyle={{ fontSize: 12 }}
        data={[
          { key: 'Marca', value: 'Serra Alta' },
          { key: 'Conteúdo', value: '500 g' },
          { key: 'Conservação', value: 'Depois de aberto, guarde em pote fechado, em lugar seco e fresco.' },
        ]}
      />
      <ZOVHTMLTextBlock
        elements={[
          '<h1>Antes de cancelar</h1>',
          '<br>',
          '<p>Ao cancelar, <b>você perde os pontos</b> e os prêmios que ainda não retirou. Veja os <a>termos de uso</a>.</p>',
          '<br>',
          '<li>Suas compras continuam em <b>Meus pedidos</b> por 30 dias</li>',
          '<li>O cartão segue ativo</li>',
          '<p>Frete grátis acima de R$ 99 < 5 kg</p>',
        ]}
      />
    </ZOVScrollView>
  ),
});

/**
 * The top and bottom padding of neighbouring rows add up, so products stand 15 + 5 = 20 apart
 * without a separator.
 */
const styles = createStyles({
  row: { paddingTop: 5, paddingBottom: 15, paddingHorizontal: 16 },
  texts: { gap: 4, padding: 16, backgroundColor: '$pearlV2Colors' },
});
