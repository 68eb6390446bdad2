import { BaseModel } from './BaseModel';
import { OptionModel } from './OptionModel';

/** Question with its possible answers. */
export class QuestionModel<Value = unknown> extends BaseModel {
  title: string;
  /** Field of the customer's preferences that stores the answer. */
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
    // Copies the options, since several questions may share them.
    this.options = options.map((option) =>
      Object.assign(new OptionModel(option.title, option.value), { checked: option.value === selectedOption }),
    );
  }
}
