import { BaseModel, type Mapper } from './BaseModel';

/** Redeemed prize in the wallet. */
export class WalletPrizeList extends BaseModel {
  id = '';
  name = '';
  /** A `ZOVPrizeTypeEnum`. */
  type = '';
  value = 0;
  image = '';
  /** A `ZOVPrizeRedeemTypeEnum`: the currency that paid for the prize. */
  currency = '';
  date = '';

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
