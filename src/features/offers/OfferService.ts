/*
 * Sends the GET requests for offers. The three methods share one answer type and differ in the
 * path, so a caller reads `content` the same way whichever of them it runs.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { Query } from '@/core/http/request';
import type { CategoryPageContent } from '@/features/categories/CategoriesService';

interface OffersAnswer {
  /**
   * May be missing or null; `loadPage` throws in that case.
   */
  readonly content?: CategoryPageContent | null;
}

export class OfferService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getOffers(query: Query) {
    return this.get<OffersAnswer>('products/list/ofertas', query);
  }

  getOffersFromDepartmentSameHour(query: Query) {
    return this.get<OffersAnswer>('categoria/samehour/aplicativo/promocoes', query);
  }

  getCozivoOffers(query: Query) {
    return this.get<OffersAnswer>('categoria/cozivo/botoes-app/ofertas', query);
  }
}
