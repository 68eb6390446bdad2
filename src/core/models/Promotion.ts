/*
 * Carries a promotion as a flat record, bound from source with an optional mapper. The constructor
 * neither validates nor converts anything itself, and the fields are typed unknown. Readers must
 * therefore narrow a value before calculating with it or formatting it.
 */
import { BaseModel, type Mapper } from './BaseModel';

/** Loyalty promotion in the format of the older discounts back-end. */
export class Promotion extends BaseModel {
  offerCode: unknown = undefined;
  productName: unknown = undefined;
  productUnit: unknown = undefined;
  imageUrl: unknown = undefined;
  validity: unknown = undefined;
  itemLimit: unknown = undefined;
  itemInitialLimit: unknown = undefined;
  itemUsedLimit: unknown = undefined;
  isActivated: unknown = undefined;
  promoPercent: unknown = undefined;
  promoPack: unknown = undefined;
  promoUnitPercent: unknown = undefined;
  promoAbsolute: unknown = undefined;
  type: unknown = undefined;
  promoValue1: unknown = undefined;
  promoValue2: unknown = undefined;
  endDateFormatted: unknown = undefined;
  endDateDays: unknown = undefined;
  productCode: unknown = undefined;
  productTags: unknown = undefined;
  hasFamily: unknown = undefined;
  price: unknown = undefined;
  navigatedFrom: unknown = undefined;
  /**
   * Being unknown, a flag may also hold text, and the string 'false' is truthy, so check the type
   * before branching on it.
   */
  isNur: unknown = undefined;
  isRegional: unknown = undefined;
  dynamicLink: unknown = undefined;
  activatedAt: unknown = undefined;
  activatedDateFormatted: unknown = undefined;
  activatedTimeFormatted: unknown = undefined;
  isMultiplePlu: unknown = undefined;
  category: unknown = undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
