/*
 * Holds the id, name, count and values of a filter, bound after the defaults, which would
 * otherwise overwrite them.
 */
import { BaseModel, type Mapper } from './BaseModel';

export class CategorieFilterModal extends BaseModel {
  id = undefined as string | undefined;
  name = undefined as string | undefined;
  totalCount = undefined as number | undefined;
  values = undefined as readonly unknown[] | undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
