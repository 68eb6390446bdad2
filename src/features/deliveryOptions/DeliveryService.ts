/*
 * Asks the backend for the delivery schedule of one department, with a header that is fetched once
 * per instance.
 */
import { EcomBaseService } from '@/core/http/EcomBaseService';
import type { ScheduleModel } from '@/models/ScheduleModel';

interface ScheduleQuery {
  readonly zipCode?: string | undefined;
  readonly deliveryTypeId?: number | undefined;
  readonly storeId?: number | undefined;
  readonly department: string;
  readonly basketId?: string | number | undefined;
  readonly isNal?: boolean;
}

/** Which ways there are to get the goods, and when. */
export class DeliveryService extends EcomBaseService {
  constructor() {
    super(undefined, { headers: EcomBaseService.getNalHeader() });
  }

  getSchedule({ department, zipCode, deliveryTypeId, storeId, basketId, isNal = false }: ScheduleQuery) {
    const query = { zipCode, deliveryTypeId, storeId, basketId, isNal };
    // The department belongs to the path, the rest to the query. Callers must expect no `content`
    // at all, and entries that lack fields.
    return this.get<{ readonly content?: readonly Partial<ScheduleModel>[] }>(`delivery/${department}/schedule`, query);
  }
}
