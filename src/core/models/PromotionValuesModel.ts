/*
 * Collects the label's figures, each as a number or as ready text, by binding an optional source
 * over defaults.
 */
import { BaseModel } from './BaseModel';

/** Numbers for the discount label. */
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
