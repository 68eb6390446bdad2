import { BaseModel, type Mapper } from './BaseModel';

/** Rating of the service at the express till, from 1 to 5. 0 means no answer. */
export class RateCashier extends BaseModel {
  evaluate = 0;
  scheduleId = undefined as number | undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
