import { BaseModel } from './BaseModel';
import { OptionModel } from './OptionModel';

/** A question with the answers to choose from. */
export class QuestionModel<Value = unknown> extends BaseModel {
  title: string;
  /** The field of the customer's preferences that the answer goes to. */
  fieldName: string;
  options: readonly OptionModel<Value>[];
  selectedOption: Value | undefined;
  disabled: boolean | undefined;

  constructor(
    title: string,
    fieldName: string,
    options: readonly OptionModel<Value>[],
    selectedOption?: Value,
    disabled?: boolean,
  ) {
    super();
    this.title = title;
    this.fieldName = fieldName;
    this.selectedOption = selectedOption;
    this.disabled = disabled;
    // Its own, since several questions may be built from the same options.
    this.options = options.map((option) =>
      Object.assign(new OptionModel(option.title, option.value), { checked: option.value === selectedOption }),
    );
  }
}
