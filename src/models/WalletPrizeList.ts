import { BaseModel, type Mapper } from './BaseModel';

/** A redeemed prize in the wallet. */
export class WalletPrizeList extends BaseModel {
  id = '';
  name = '';
  /** One of `ZOVPrizeTypeEnum`. */
  type = '';
  value = 0;
  image = '';
  /** One of `ZOVPrizeRedeemTypeEnum`: what it was paid with. */
  currency = '';
  date = '';

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
