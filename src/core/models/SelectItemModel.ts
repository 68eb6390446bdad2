import { BaseModel } from './BaseModel';

/** Item of a selection list. `value` is the display text. */
export class SelectItemModel extends BaseModel {
  key = '';
  value = '';

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
