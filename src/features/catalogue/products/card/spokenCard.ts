/*
 * Builds the text that a screen reader speaks for a product card. Each detail becomes a text or a
 * falsy value, and what remains is joined with commas, name and volume before the price.
 */
import { ZOVSellTypeEnum } from '@/core/enums/ZOVSellTypeEnum';
import { getText, type TextParams } from '@/core/getText';
import { Money } from '@/utils/Money';

import { type CardProduct, expiryLine, unitPriceLine } from './cardProduct';
import { offerLabel } from './ZOVCardOffersLabel';

interface Line {
  readonly label: string;
  readonly params?: TextParams;
  readonly value?: number;
}

/**
 * Passes undefined through for the final filter to drop. A quantity price becomes "A partir de 3
 * unid.: R$ 5,00"; a line without an amount loses its trailing space.
 */
const spoken = (line: Line | undefined) =>
  line && `${getText(line.label, line.params)} ${Money.reais(line.value)}`.trimEnd();

function prices({ stock, from, to }: CardProduct) {
  if (!stock) return [getText('common:out-of-stock')];
  // An earlier price that is missing, 0 or equal to the current one is not spoken. With 21 and
  // 18.9 both are, as "De R$ 21,00" and "Por R$ 18,90".
  if (!from || from === to) return [Money.reais(to)];
  return [
    getText('cart:cart-product:total-price-from') + Money.reais(from),
    getText('cart:cart-product:total-price-to', { value: Money.reais(to) }),
  ];
}

interface Marks {
  readonly isDeliveryOnly?: boolean;
  readonly isSponsored?: boolean | undefined;
}

/** Returns the card's accessibility label: the name, the price, then everything else that the card shows. */
export function spokenCard(product: CardProduct, { isDeliveryOnly, isSponsored }: Marks = {}) {
  const { description, attribute, subscriptionPrice, productPromotion, item_limit: limit } = product;
  const { discountType, progressivePriceList: progressivePrice, sellerName, sellType, inmetroCode } = product;
  const offer = offerLabel({ productPromotion, discountType, progressivePrice });
  // The filter has to run before the join, or values such as false and 0 would be spoken. A limit
  // of 0 or null therefore adds nothing.
  return [
    description,
    attribute,
    ...prices(product),
    offer && getText(offer.text, offer.params),
    spoken(unitPriceLine(product)),
    subscriptionPrice && spoken({ label: 'cardproduct:subscription-price', value: subscriptionPrice }),
    spoken(expiryLine(productPromotion)),
    product.stock && limit && getText('cardproduct:limit', { limit }),
    isDeliveryOnly && getText('delivery:delivery-only'),
    sellerName && sellType !== ZOVSellTypeEnum.ZOV && `${getText('cardproduct:sold-by')} ${sellerName}`,
    inmetroCode && getText('store-product-detail:product-inmetro-code', { inmetroCode }),
    isSponsored && getText('cardproduct:sponsored-text'),
  ]
    .filter(Boolean)
    .join(', ');
}
