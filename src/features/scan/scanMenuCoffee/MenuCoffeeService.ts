/*
 * Requests a store's active coffee products from the e-commerce API.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

export class MenuCoffeeService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getMenuCoffee(storeId: string | number) {
    // Encoding keeps a character such as a slash in the id from changing the path.
    return this.get<readonly object[] | null>(`virtualmenu/product/active/${encodeURIComponent(storeId)}`);
  }
}
