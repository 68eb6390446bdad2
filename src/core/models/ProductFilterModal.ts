/*
 * Holds one filter entry for display, bound from source with an optional mapper. The flags start
 * undefined rather than false, so test them for truthiness or handle the missing case.
 */
import { BaseModel, type Mapper } from './BaseModel';

export class ProductFilterModal extends BaseModel {
  id = undefined as string | undefined;
  title = undefined as string | undefined;
  url = undefined as string | undefined;
  number = undefined as number | undefined;
  enable = undefined as boolean | undefined;
  showOnHtml = undefined as boolean | undefined;
  showXAfterTitle = undefined as boolean | undefined;
  isSelected = undefined as boolean | undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
