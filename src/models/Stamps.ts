import { BaseModel } from './BaseModel';

export interface StampsOption {
  readonly label: string;
  readonly value: string;
}

/** A campaign that the customer may take part in with an order. */
export class Stamps extends BaseModel {
  id = undefined as unknown as string | number;
  /** Two lines above the choices and two below them. */
  texts: readonly string[] = [];
  /** The picture's address. */
  imageMobile = undefined as string | undefined;
  campaignColor = undefined as string | undefined;
  options: readonly StampsOption[] = [];

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
