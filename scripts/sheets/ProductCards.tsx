/*
 * Draws product cards, category tiles, a quantity picker and filter tags from made-up goods, so
 * that one sheet shows many states side by side. The `product` helper builds a `CategoryProduct`
 * from a few arguments, and `toCardProduct` turns it into what `Product` takes. Goods held in
 * constants are built once as the module loads, those written inside the JSX at each render.
 */
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { CategoryProduct } from '@/core/models/CategoryProduct';
import { ZOVCategoryCard } from '@/features/catalogue/categories/components/ZOVCategoryCard';
import { toCardProduct } from '@/features/catalogue/products/card/cardProduct';
import { Product } from '@/features/catalogue/products/card/Product';
import { ZOVFastSelection } from '@/features/catalogue/products/card/ZOVFastSelection';
import { ZOVFilterTag } from '@/features/catalogue/products/filters/ZOVFilterTag';
import { createStyles } from '@/theme/createStyles';
import { ImageManagerService } from '@/utils/ImageManagerService';

import { Section } from './Section';

const ignore = () => {};
/**
 * The reducer ignores actions, so nothing that a component dispatches changes the picture. Only
 * `ZOVFastSelection` is inside the provider; another component that reads the store must go there
 * too.
 */
const store = createStore(() => ({ ecomCore: { currentRunning: 'ecom' } }));

/**
 * Prices of promotions are worked out by hand and must follow `sellPrice`: three coffees for the
 * price of two cost 2 × 18.90 = 37.80, so 12.60 each.
 */
const pack = { promotionQuantityBuy: 3, promotionQuantityPayFor: 2, unitPrice: 12.6 };
/**
 * 25% off the milk's `priceFrom`: 6.49 × 0.75 = 4.8675, hence its `sellPrice` of 4.87. `personal`
 * reuses this object with 30% instead.
 */
const percent = { promotionPercentOff: 25, promotionPercentOffOnUnity: 1 };
/**
 * Half off the second unit, averaged over both: (39.90 + 19.95) / 2 = 29.925, rounded to 29.93.
 */
const second = { promotionPercentOff: 50, promotionPercentOffOnUnity: 2, unitPrice: 29.93 };
const subscriber = { promotionSealColor: 'SUBSCRIPTION_PRICE', unitPrice: 3.29 };
const card = { promotionSealColor: 'NUR', promotionPercentOff: 20, promotionPercentOffOnUnity: 1, unitPrice: 9.99 };

const product = (picture: string, name: string, volume: string, sellPrice: number, more: object = {}) => {
  // `item_limit` bypasses the constructor and is assigned to the finished object, as undefined if
  // the sample has none.
  const { item_limit, ...fields } = more as { item_limit?: number };
  // `fields` comes last so that a sample can replace a default, as the meat does with `stock:
  // false`. The id is 1 for each product, so lists need another key, such as the name.
  const answer = { id: 1, stock: true, name, sellPrice, productImages: [`/produtos/${picture}.svg`], ...fields };
  return toCardProduct(Object.assign(new CategoryProduct({ ...answer, attributes: { volume } }), { item_limit }));
};

const offers = [
  product('cafe', 'Café Torrado e Moído Tradicional Torra Média', '500g', 18.9, { productPromotions: [pack] }),
  product('leite', 'Leite Integral com Tampa de Rosca', '1L', 4.87, {
    priceFrom: 6.49,
    item_limit: 12,
    productPromotions: [percent],
  }),
  product('azeite', 'Azeite de Oliva Extra Virgem', '500ml', 39.9, { productPromotions: [second] }),
];
const wholesale = product('arroz', 'Arroz Agulhinha Tipo 1', '5kg', 28.9, {
  progressivePriceList: [
    { quantity: 12, price: 24.9 },
    { quantity: 3, price: 25.9 },
  ],
});
/**
 * 30% off 4.99 is 3.493, so 3.49; the subscriber's 3.29 is lower still.
 */
const personal = product('iogurte', 'Iogurte Natural Integral', '170g', 3.49, {
  priceFrom: 4.99,
  productPromotions: [{ ...percent, promotionPercentOff: 30, myDiscount: true, end_date_days: 3 }, subscriber],
});
const ofSeller = product('shampoo', 'Shampoo Hidratação Intensa com Aloe e Óleo de Coco', '2 x 350ml', 24.9, {
  discountType: 'promo_absolute',
  productPromotions: [{ unitPrice: 5 }],
  sellType: '3P',
  sellerName: 'Casa & Cozinha',
  inmetroCode: '004512/2024',
});

/** The product card in its states. */
export const ProductCards = () => (
  <View style={styles.page}>
    <Section title="Product: offers">
      {offers.map((offer, at) => (
        <Product key={offer.name} product={offer} amount={at} />
      ))}
    </Section>
    <Section title="Product: wholesale; personal discount with a subscriber's price">
      <Product product={wholesale} amount={1} />
      <Product product={personal} amount={2} />
    </Section>
    <Section title="Product: of another seller, delivery only, sponsored">
      <Product product={ofSeller} isDeliveryOnly isSponsored />
    </Section>
    <Section title="Product: out of stock; offer of the brand's card; taken out of the cart">
      <Product product={product('carne', 'Picanha Bovina Resfriada', '1,2kg', 89.9, { stock: false })} />
      <Product product={product('queijo', 'Queijo Prato Fatiado', '150g', 12.49, { productPromotions: [card] })} />
      <Product product={product('suco', 'Suco de Uva Integral', '1L', 15.9)} deleted />
    </Section>
    <Section title="ZOVCategoryCard, ZOVFastSelection, ZOVFilterTag">
      <View style={styles.grid}>
        {['Frutas e verduras', 'Arroz, feijão e grãos', 'Queijos'].map((name, index) => (
          <View key={name} style={styles.tile}>
            <ZOVCategoryCard
              networkImage
              name={name}
              index={index}
              image={ImageManagerService.resolvePath(`/produtos/${['banana', 'arroz', 'queijo'][index]}.svg`)}
            />
          </View>
        ))}
      </View>
      <Provider store={store}>
        <ZOVFastSelection quantities={[2, 6, 12, 24]} onPress={ignore} />
      </Provider>
      <ZOVFilterTag
        filters={['Todos', 'Tintos', 'Brancos e rosés', 'Espumantes'].map((label) => ({ label, term: label }))}
        selectedSubCategory="Tintos"
        onPressFilter={ignore}
      />
    </Section>
  </View>
);

/**
 * Two tiles fit in a row, so the third wraps. The negative margin takes back 10 of the section's
 * 16 points of padding.
 */
const styles = createStyles({
  page: { backgroundColor: '$pearlV2Colors' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -10, rowGap: 12 },
  tile: { width: '50%' },
});
