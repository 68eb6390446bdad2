import { BaseModel, type Mapper } from './BaseModel';

/** A category of personal offers. */
export class DiscountCategory extends BaseModel {
  id = undefined as number | undefined;
  name = undefined as string | undefined;
  /** The customer has bought something of it. */
  isOpen = undefined as boolean | undefined;
  isOnlineSellingAllowed = undefined as boolean | undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}

/** One that can be shown and asked for. */
export type KnownCategory = DiscountCategory & { id: number };

export const isKnownCategory = (category: DiscountCategory): category is KnownCategory => category.id !== undefined;
