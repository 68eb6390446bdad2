import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { type Content, marketQuery, type ProductKey } from '@/features/catalogue/products/livePrices';

export class BoughtService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  /** Fetches the ten products that the customer has bought in the largest quantities. */
  getBoughtProductsSku(ecomType: string) {
    return this.get<Content>(`v2/customer/products/${ecomType}/recents?last=10&byQuantity=true&byDate=false`);
  }

  /** `items` is the unchanged content of `getBoughtProductsSku`. */
  getBoughtProducts(items: unknown, storeId: ProductKey | undefined, isRuvix: boolean | undefined, ecomType: string) {
    return this.post<Content>(`v3/products/${ecomType}/skuLivePrice?${marketQuery(storeId, isRuvix)}`, items);
  }
}
