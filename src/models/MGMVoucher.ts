import { BaseModel, type Mapper } from './BaseModel';

/** A voucher that a customer earned by inviting a friend. */
export class MGMVoucher extends BaseModel {
  date = '';
  /** The friend's. */
  name = '';
  value = 0;
  /** One of `ZOVMgmHistoricItemType`. */
  status = '';

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
