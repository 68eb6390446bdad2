/*
 * Requests the best sellers of the same-hour shop from the e-commerce API. The caller's query is
 * passed on as it is.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { Query } from '@/core/http/request';
import type { ListResponse } from '@/features/catalogue/products/loadListPage';

export class BestSellerService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getSameHourBestSeller(query: Query) {
    return this.get<ListResponse>('categoria/samehour/aplicativo/zure-vendidos', query);
  }
}
