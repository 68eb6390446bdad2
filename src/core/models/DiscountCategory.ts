import { BaseModel, type Mapper } from './BaseModel';

/** Category of personal offers. */
export class DiscountCategory extends BaseModel {
  id = undefined as number | undefined;
  name = undefined as string | undefined;
  /** Whether the customer has bought products of this category. */
  isOpen = undefined as boolean | undefined;
  isOnlineSellingAllowed = undefined as boolean | undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}

/** Category with an id, which rendering and requests need. */
export type KnownCategory = DiscountCategory & { id: number };

export const isKnownCategory = (category: DiscountCategory): category is KnownCategory => category.id !== undefined;
