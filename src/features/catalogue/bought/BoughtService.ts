import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { type Content, inMarket, type ProductKey } from '@/features/catalogue/products/livePrices';

export class BoughtService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  /** The ten products that the customer has bought most of. */
  getBoughtProductsSku(ecomType: string) {
    return this.get<Content>(`v2/customer/products/${ecomType}/recents?last=10&byQuantity=true&byDate=false`);
  }

  /** Takes the other answer's content as it came. */
  getBoughtProducts(items: unknown, storeId: ProductKey | undefined, isRuvix: boolean | undefined, ecomType: string) {
    return this.post<Content>(`v3/products/${ecomType}/skuLivePrice?${inMarket(storeId, isRuvix)}`, items);
  }
}
