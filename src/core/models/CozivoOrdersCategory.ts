import type { Mapper } from './BaseModel';
import { Category } from './Category';

/** Category of the meal-kit store, with the subcategories that its page shows. */
export class CozivoOrdersCategory extends Category {
  subCategory = undefined as readonly Pick<Category, 'id' | 'name' | 'uiLink'>[] | null | undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
