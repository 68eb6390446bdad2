import { NALToggleService } from '@/core/toggles/NALToggleService';
import { readNumber } from '@/utils/readNumber';

import { BaseModel } from './BaseModel';
import { Basket } from './Basket';

type Maybe<T> = T | null | undefined;
type Id = string | number;

/** Regions that determine the cart's prices and banners. */
export interface Showcase {
  readonly showcase: readonly { readonly priceRegionCode: string; readonly mainRegion: boolean }[];
}

const hasSeller = ({ sellerId }: Basket) => !!sellerId;
/** Compares as text: the catalogue and the cart have back-ends of their own, and only one may send ids as numbers. */
const isSameId = (one: Maybe<Id>, other: Maybe<Id>) => String(one || '') === String(other || '');
const isOfSeller = (sellerId: Maybe<Id>) => (basket: Basket) => isSameId(basket.sellerId, sellerId);
const unitsOf = ({ productList }: Basket) =>
  (productList ?? []).reduce((sum, { quantity }) => sum + (quantity || 0), 0);

/** Cart with one basket for the store itself and one for each other seller. Amounts are in reais. */
export class BasketGroup extends BaseModel {
  id = undefined as unknown as Id;
  basketGroupId = undefined as Maybe<Id>;
  brand = undefined as Maybe<string>;
  freightPricePromotion = undefined as Maybe<number>;
  freightPrice = undefined as Maybe<number>;
  subtotalPromotion = undefined as Maybe<number>;
  subtotal = undefined as Maybe<number>;
  status = undefined as unknown;
  customerId = undefined as Maybe<number>;
  storeId = undefined as Maybe<number>;
  /** Shop that the cart belongs to. */
  storeTypeUrl = undefined as Maybe<string>;
  checkout = undefined as unknown;
  /** Increases with each change. */
  version = undefined as Maybe<number>;
  totalPrice = undefined as Maybe<number>;
  totalPricePromotion = undefined as Maybe<number>;
  validForCheckout = undefined as Maybe<boolean>;
  createdDate = undefined as unknown;
  lastmodifiedDate = undefined as unknown;
  showcase = undefined as Maybe<Showcase>;
  baskets: readonly Basket[];
  totalProductsQuantity: number;

  constructor(source?: object | null) {
    super();
    // A response without baskets is a single basket.
    this.baskets = source ? [source as Basket] : [];
    this.totalProductsQuantity = 0;
    this.bind(source);
    this.version = readNumber(this.version);

    const baskets = ((this.baskets as Maybe<readonly Basket[]>) ?? []).map((basket) => new Basket(basket));
    this.baskets = NALToggleService.isActive()
      ? baskets
      : [...baskets.filter((basket) => !hasSeller(basket)), ...baskets.filter(hasSeller)];
    this.totalProductsQuantity = baskets.reduce((sum, basket) => sum + unitsOf(basket), 0);
  }

  getBasketsWithProducts() {
    return this.baskets.filter(({ productList }) => !!productList?.length);
  }

  /** Returns the basket of a seller, or the store's own without one. */
  getBasket(sellerId?: Maybe<Id>) {
    return this.baskets.find(isOfSeller(sellerId));
  }

  /** Returns the line of a product from this seller. Without a seller it searches all of the store's own baskets. */
  getProductInBaskets(productId: Maybe<Id>, sellerId?: Maybe<Id>) {
    return this.baskets
      .filter(isOfSeller(sellerId))
      .flatMap(({ productList }) => productList ?? [])
      .find(({ id }) => isSameId(id, productId));
  }

  getBasketProducts() {
    return this.baskets.flatMap(({ productList }) => productList ?? []);
  }
}
