import { BaseModel } from './BaseModel';

export interface StampsOption {
  readonly label: string;
  readonly value: string;
}

/** Campaign that the customer can join with an order. */
export class Stamps extends BaseModel {
  id = undefined as unknown as string | number;
  /** Two lines above the options and two below. */
  texts: readonly string[] = [];
  /** Address of the picture. */
  imageMobile = undefined as string | undefined;
  campaignColor = undefined as string | undefined;
  options: readonly StampsOption[] = [];

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
