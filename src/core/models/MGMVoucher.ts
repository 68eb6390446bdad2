import type { ZOVMgmHistoricItemType } from '@/core/enums/ZOVMgmHistoricItemType';

import { BaseModel, type Mapper } from './BaseModel';

/** Voucher that a customer has received for inviting a friend. */
export class MGMVoucher extends BaseModel {
  date = '';
  /** Name of the friend. */
  name = '';
  value = 0;
  status = '' as ZOVMgmHistoricItemType | '';

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
