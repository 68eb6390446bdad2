/*
 * Wraps three back-end calls: the delivery options of a postal code, the slots of a schedule and a
 * quote for products. The department becomes part of each path, and the other values travel as
 * query or body. Failures aren't caught here, and the response types are declared without a check
 * at run time, so callers must cope with a null response from the two reads.
 */
import { API } from '@/core/http/API';
import { EcomBaseService } from '@/core/http/EcomBaseService';
import type { ScheduleModel } from '@/core/models/ScheduleModel';

import type { RawDeliveryOption } from './DeliveryOption';

interface ScheduleQuery {
  readonly department: string;
  readonly zipCode?: string | undefined;
  readonly deliveryTypeId?: number | undefined;
  readonly storeId?: number | undefined;
  readonly basketId?: string | number | undefined;
  readonly isNal?: boolean | undefined;
}

interface OptionsQuery {
  readonly zipCode: string;
  readonly department: string;
  readonly isNal?: boolean;
}

interface Quote {
  readonly zipCode: string;
  readonly storeId: string | number;
  readonly products: readonly { readonly id: string | number; readonly quantity: number }[];
  readonly department: string;
}

/**
 * Built once when the module loads, so every instance passes the same headers, and a later change
 * in what getNalHeader returns doesn't reach them.
 */
const settings = { headers: EcomBaseService.getNalHeader() };

/** Requests for delivery options, their slots and prices. */
export class DeliveryService extends EcomBaseService {
  constructor() {
    super(API.ECOMMERCE, settings);
  }

  getDeliveryOptionsByZipCode({ zipCode, department, isNal = false }: OptionsQuery) {
    return this.get<{ readonly content: { readonly deliveryTypes: readonly RawDeliveryOption[] } } | null>(
      `delivery/${department}/${zipCode}`,
      { isNal },
    );
  }

  getSchedule({ department, zipCode, deliveryTypeId, storeId, basketId, isNal = false }: ScheduleQuery) {
    const query = { zipCode, deliveryTypeId, storeId, basketId, isNal };
    return this.get<{ readonly content?: readonly (Partial<ScheduleModel> & { readonly typeId?: number })[] } | null>(
      `delivery/${department}/schedule`,
      query,
    );
  }

  /** For products that only the distribution centre stocks. */
  getCDNalDeliveryOptions({ department, ...quote }: Quote) {
    // The department is taken out of the quote because it belongs in the path, not the body. The
    // content is typed unknown, so callers have to narrow it before use.
    return this.post<{ readonly content?: unknown }>(`delivery/${department}/quote`, quote);
  }
}
