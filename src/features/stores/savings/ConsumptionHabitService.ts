/*
 * Requests the savings with a GET on the path given to `BaseService`.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** The customer's savings and consumption. */
export class ConsumptionHabitService extends BaseService {
  constructor() {
    super(API.CONSUMPTION_HABIT);
  }

  fetchMyEconomy() {
    return this.get('');
  }
}
