import { BaseModel } from './BaseModel';

/** The numbers that a discount label shows. */
export class PromotionValuesModel extends BaseModel {
  take: string | number = '';
  pay: string | number = '';
  percent: string | number = '';
  absolute: string | number = '';
  unit: string | number = '';

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
