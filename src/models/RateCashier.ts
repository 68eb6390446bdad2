import { BaseModel, type Mapper } from './BaseModel';

/** How the customer liked the service at the express till, from 1 to 5; 0 when they don't want to say. */
export class RateCashier extends BaseModel {
  evaluate = 0;
  scheduleId = undefined as number | undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
