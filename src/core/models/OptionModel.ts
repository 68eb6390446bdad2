/*
 * Pairs a title with a typed value, unchecked at first; QuestionModel ticks its own copies.
 */
import { BaseModel } from './BaseModel';

/** Answer to a question. */
export class OptionModel<Value = unknown> extends BaseModel {
  title: string;
  value: Value;
  checked = false;

  constructor(title: string, value: Value) {
    super();
    this.title = title;
    this.value = value;
  }
}
