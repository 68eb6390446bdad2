/*
 * Reads and joins promotional events and does the same for augmented-reality promotions, with GET
 * and POST on one path each. Coordinates are optional and travel as the query. Bodies are typed
 * loosely, so callers have to map them.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { Query } from '@/core/http/request';

/** Promotional events near the customer. */
export class EventService extends BaseService {
  constructor() {
    super(API.EVENTS);
  }

  getEventsButtons(coordinates?: Query | null) {
    return this.get<readonly object[]>('promote-events', coordinates);
  }

  persistEventData(data: unknown, coordinates?: Query | null) {
    return this.post<unknown>('promote-events', data, coordinates ? { query: coordinates } : {});
  }

  getARPromotions() {
    return this.get<unknown>('augmented-reality/promotions');
  }

  activateARPromotion(body: unknown) {
    return this.post<unknown>('augmented-reality/promotions', body);
  }
}
