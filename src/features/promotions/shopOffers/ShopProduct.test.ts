/*
 * Checks that a shop product's price for one unit doesn't displace the offer's own price per unit.
 */
import { OfferMapIn } from '@/core/models/fieldMaps';
import { Offer } from '@/core/models/Offer';
import { getPromotionValuesAccessibilityText } from '@/core/models/offerPromotion';

import { pricesInShop } from './ShopProduct';

/**
 * The shop's price is always 12.90; only the offer's prices vary.
 */
const inShop = (code: string, price: { value: number; loyaltyValue?: number }) => {
  const dynamicType = { code, quantityPurchase: 2, quantityWon: 1 };
  return new Offer(
    { id: 1, dynamicType, price: pricesInShop(price, { id: 1001, price: 12.9, priceFrom: 0 }) },
    OfferMapIn,
  );
};

test("offers for several units keep their own price beside the shop's price for one", () => {
  // Take 3 and pay 2: 2 × 12.90 / 3 = 8.60 for each unit.
  const pack = inShop('DT04', { value: 12.9, loyaltyValue: 8.6 });
  expect(pack.promoValues).toMatchObject({ take: 3, pay: 2, unitPrice: '8,60', discountPrice: '12,90' });
  // Without `loyaltyValue`, the offer's `value` becomes the price per unit.
  const each = inShop('DT10', { value: 10.58 });
  expect(each.promoValues).toMatchObject({ absolute: '10,58', discountPrice: '12,90' });
  expect(getPromotionValuesAccessibilityText(each)).toContain('10,58');
});
