/*
 * Holds one search hit, bound from source with an optional mapper. Fields start undefined, so a
 * missing price or rank can be told from 0, and a missing instock from false. Check them before
 * use.
 */
import { BaseModel, type Mapper } from './BaseModel';

/** Product in a search index. */
export class ProductSearch extends BaseModel {
  title = undefined as string | undefined;
  url = undefined as string | undefined;
  text = undefined as string | undefined;
  rank = undefined as number | undefined;
  s_id = undefined as string | undefined;
  image_url = undefined as string | undefined;
  price = undefined as number | undefined;
  instock = undefined as boolean | undefined;
  shelfname = undefined as string | undefined;
  sku = undefined as string | undefined;
  mainShelfId = undefined as string | undefined;
  brand = undefined as string | undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
