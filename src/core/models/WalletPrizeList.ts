import type { ZOVPrizeRedeemTypeEnum } from '@/core/enums/ZOVPrizeRedeemTypeEnum';
import type { ZOVPrizeTypeEnum } from '@/core/enums/ZOVPrizeTypeEnum';

import { BaseModel, type Mapper } from './BaseModel';

/** Redeemed prize in the wallet. */
export class WalletPrizeList extends BaseModel {
  id = '';
  name = '';
  type = '' as ZOVPrizeTypeEnum | '';
  value = 0;
  image = '';
  /** Currency that paid for the prize. */
  currency = '' as ZOVPrizeRedeemTypeEnum | '';
  date = '';

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
