/*
 * Describes one filter, starting without options or checkbox and then binding source, through
 * mapper if one is given. The binding must follow super(), since the field initialisers run then.
 */
import { BaseModel, type Mapper } from './BaseModel';

/** Filter with its options and the messages after saving. */
export class Filter extends BaseModel {
  section = undefined as string | undefined;
  field = undefined as string | undefined;
  defaultValue = undefined as unknown;
  options: readonly unknown[] = [];
  hasCheckbox = false;
  saveMessage = undefined as string | undefined;
  unSavedMessage = undefined as string | undefined;
  sectionVisiblity = undefined as boolean | undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
