/*
 * Sends the campaign requests to the e-commerce API: the search by store and basket total, and the
 * stamp count of a basket.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { StampsOption } from '@/core/models/Stamps';

/**
 * A campaign before the saga splits its `text`; one whose options are missing, null or empty is
 * never shown.
 */
interface RawCampaign {
  readonly id: string | number;
  /** The lines of the text, separated by "| ". */
  readonly text: string;
  readonly imageMobile?: string;
  readonly campaignColor?: string;
  readonly options?: readonly StampsOption[] | null;
}

export class StampsService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  checkStamps(request: { readonly storeId: number | undefined; readonly basket_total: number | null | undefined }) {
    return this.post<{ readonly content: readonly RawCampaign[] }>('v2/catalog/campaign/checkout/find', request);
  }

  fetchStampsQuantity(basketId: string | number) {
    return this.get(`v2/baskets/${basketId}/stampCounter`);
  }
}
