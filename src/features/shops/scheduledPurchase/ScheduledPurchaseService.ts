import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { getRawTokenHeader } from '@/core/http/refreshToken';

import type { Subscription } from './Subscription';

/** Checks whether a customer may schedule purchases. */
export class ScheduledPurchaseCustomerService extends BaseService {
  constructor() {
    super(API.SCHEDULED_PURCHASE);
  }

  async validateCustomer() {
    return this.get<{ readonly hasAccess?: boolean }>('api/v1/ru/customer/isvalid', null, {
      headers: await getRawTokenHeader(),
    });
  }
}

/** Creates scheduled purchases. The path contains "ru" for both brands. */
export class SubscriptionService extends BaseService {
  constructor() {
    super(API.SCHEDULED_PURCHASE);
  }

  async createSubscription(body: { readonly orderid: string | number | undefined; readonly label: string }) {
    return this.post<Partial<Subscription>>('api/v1/ru/subscription/create', body, {
      headers: await getRawTokenHeader(),
    });
  }
}
