import { BaseModel } from './BaseModel';

/** An item of a list to choose from: `value` is the text shown. */
export class SelectItemModel extends BaseModel {
  key = '';
  value = '';

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
