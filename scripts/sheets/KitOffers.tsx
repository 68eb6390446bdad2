/*
 * Renders one table of sample offers twice, first through the short label and then through the
 * detail label, each inside a product row with picture and name. Every tuple supplies the name,
 * the promotion type and the values, and its position in the table also picks the product type. A
 * last section sets the vertical and horizontal prices side by side for a reduced price, an
 * unchanged price and a target price of 0.
 */
import { type ReactNode } from 'react';
import { Image, View } from 'react-native';

import type { OfferValues } from '@/components/offers/offerKinds';
import { ZOVDetailOfferLabel } from '@/components/offers/ZOVDetailOfferLabel';
import { ZOVHorizontalProductPricePromotion } from '@/components/offers/ZOVHorizontalProductPricePromotion';
import { ZOVOfferLabel } from '@/components/offers/ZOVOfferLabel';
import { ZOVVerticalProductPricePromotion } from '@/components/offers/ZOVVerticalProductPricePromotion';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVOfferLabelProductTypeEnum as Type } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import { ZOVProductPromotionTypeEnum as Shop } from '@/core/enums/ZOVProductPromotionTypeEnum';
import { ZOVPromotionValuesTypeEnum as Loyalty } from '@/core/enums/ZOVPromotionValuesTypeEnum';
import { createStyles } from '@/theme/createStyles';

import { Section } from './Section';

/**
 * Prices here are text already formatted with a decimal comma, and each comes with a flag saying
 * that it is present.
 */
const priced = { hasDiscountPrice: true, discountPrice: '13,27', hasOriginalPrice: true, originalPrice: '19,90' };
/**
 * The spread must come first: the later keys replace both price texts, while the two flags carry
 * over from priced. This entry also holds the amounts as numbers, so 1.099,90 and 1099.9 have to
 * be changed together.
 */
const dear = { ...priced, discountPrice: '1.099,90', originalPrice: '1.299,90', value: 1099.9, initialValue: 1299.9 };

/**
 * Names and types repeat, so the rows add the index to their React key. The index also chooses the
 * product type: at % 3 is 0 for rows 0, 3, 6, 9 and 12, which get Type.MD, and the others get the
 * second type of their section. Inserting a row therefore shifts the types of those after it. An
 * undefined type leaves a row with prices alone.
 */
const offers: [name: string, type: string | undefined, values: OfferValues][] = [
  ['Café torrado e moído 500 g', Shop.PACK, { take: 3, pay: 2 }],
  ['Café torrado e moído 500 g', Loyalty.PACK, { take: 3, pay: 2, ...priced }],
  ['Leite integral 1 l', Shop.PERCENT, { percent: 25 }],
  ['Arroz agulhinha 5 kg', Loyalty.PERCENT, { percent: 25, isWholeSale: true }],
  ['Azeite extra virgem 500 ml', Shop.UNIT, { percent: 50, unit: 2 }],
  ['Azeite extra virgem 500 ml', Loyalty.UNIT, { percent: 50, unit: 2, ...priced }],
  ['Vinho tinto seco 750 ml', Shop.ABSOLUTE, { absolute: '10,00' }],
  ['Sabão líquido 3 l', Shop.ABSOLUTE_CASHBACK, { absolute: '5,00' }],
  ['Sabão líquido 3 l', Shop.PERCENT_CASHBACK, { percent: 10 }],
  ['Banana prata 1 kg', undefined, priced],
  ['Queijo curado inteiro', undefined, dear],
  ['Iogurte natural 170 g', Loyalty.PERCENT_PACK, { percent: 30, unit: 4 }],
  ['Iogurte natural 170 g', Loyalty.PERCENT_UNIT, { percent: 30, unit: 4 }],
  ['Molho de tomate 300 g', Loyalty.ABSOLUTE_PACK, { absolute: '2,99', unit: 6 }],
];

/**
 * Keyed by the first word of an offer's name, accents and capital included. A new product needs an
 * entry here, or its picture address ends in undefined.svg.
 */
const pictures: Record<string, string> = {
  Café: 'cafe',
  Leite: 'leite',
  Arroz: 'arroz',
  Azeite: 'azeite',
  Vinho: 'vinho-tinto',
  Sabão: 'sabao',
  Banana: 'banana',
  Iogurte: 'iogurte',
  Molho: 'molho-de-tomate',
  Queijo: 'queijo',
};

/**
 * Takes the name up to its first space to find the picture: 'Vinho tinto seco 750 ml' gives
 * 'Vinho', then vinho-tinto.svg. The children go under the name, in the column that fills the
 * width left by the picture.
 */
const Row = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Image source={{ uri: `/api/image/produtos/${pictures[name.split(' ')[0] ?? '']}.svg` }} style={styles.picture} />
    <View style={styles.texts}>
      <ZOVText v4 medium textKey={name} style={styles.name} />
      {children}
    </View>
  </View>
);

/** Offer labels and prices as they stand in product rows. */
export const KitOffers = () => (
  <View>
    <Section title="ZOVOfferLabel">
      {offers.map(([name, type, values], at) => (
        <Row key={`${type}${at}`} name={name}>
          <ZOVOfferLabel type={type} values={values} offerLabelProductType={at % 3 ? Type.ECOM : Type.MD} />
        </Row>
      ))}
      <Row name="Banana prata 1 kg">
        <ZOVOfferLabel type={undefined} values={priced} verticalPrice />
      </Row>
    </Section>
    <Section title="ZOVDetailOfferLabel">
      {offers.map(([name, type, values], at) => (
        <Row key={`${type}${at}`} name={name}>
          <ZOVDetailOfferLabel
            type={type}
            values={values}
            productType={at % 3 ? Type.FIDELITY : Type.MD}
            progressivePriceQuantity={6}
          />
        </Row>
      ))}
    </Section>
    <Section title="ZOVVerticalProductPricePromotion, ZOVHorizontalProductPricePromotion">
      {[
        [19.9, 13.27],
        [13.27, 13.27],
        [1299.9, 0],
      ].map(([from, to]) => (
        <View key={`${from}${to}`} style={styles.two}>
          <View style={styles.half}>
            <ZOVVerticalProductPricePromotion from={from} to={to} />
          </View>
          <View style={styles.half}>
            <ZOVHorizontalProductPricePromotion from={from} to={to} />
          </View>
        </View>
      ))}
    </Section>
  </View>
);

/**
 * Declared below the components that use it, which works because they read it while rendering,
 * after the module has finished loading.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  picture: { width: 64, height: 64 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  two: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, paddingVertical: 6 },
  half: { flex: 1 },
});
