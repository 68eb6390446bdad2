/*
 * Requests offers from API.ECOMMERCE, with one endpoint for each kind of shop that has them. The
 * methods take the same query and share one response type, so loadOffersSaga can exchange one for
 * another.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { Query } from '@/core/http/request';
import type { ListResponse } from '@/features/catalogue/products/loadListPage';

export class OfferService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getOffers(query: Query) {
    return this.get<ListResponse>('products/list/ofertas', query);
  }

  getOffersFromDepartmentSameHour(query: Query) {
    return this.get<ListResponse>('categoria/samehour/aplicativo/promocoes', query);
  }

  getCozivoOffers(query: Query) {
    return this.get<ListResponse>('categoria/cozivo/botoes-app/ofertas', query);
  }
}
