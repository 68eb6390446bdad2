/*
 * Reads and writes the customer's checkout preferences. Reading puts the brand and the cpf into
 * the path, while writing posts the record to a path that names no customer.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { originHeader } from '@/core/http/originHeader';
import type { PreferencesUpdate } from '@/core/models/CheckoutPreferences';
import { BRAND } from '@/environments/brand';

/** The customer's settings for purchases at the tills. */
export class CheckoutPreferencesService extends BaseService {
  constructor() {
    super(API.MOB, { headers: originHeader });
  }

  getPreferences(cpf: string) {
    return this.get<object>(`checkout-ruvix/${BRAND}/${cpf}`);
  }

  updatePreferences(record: PreferencesUpdate) {
    // A completed request still carries an optional codigoResposta, which is left to the caller.
    return this.post<{ readonly codigoResposta?: number }>('checkout-ruvix/', record);
  }
}
