import { BRAND } from '@/core/brand';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { originHeader } from '@/core/http/originHeader';
import type { CheckoutPreferences } from '@/models/CheckoutPreferences';

/** To the till back-end, any field may also be the code that leaves it as it was. */
export type PreferencesUpdate = {
  readonly [Field in keyof CheckoutPreferences as CheckoutPreferences[Field] extends string | number ? Field : never]:
    | string
    | number;
};

/** How the tills treat a customer's purchases. */
export class CheckoutPreferencesService extends BaseService {
  constructor() {
    super(API.MOB, { headers: originHeader });
  }

  getPreferences(cpf: string) {
    return this.get<object>(`checkout-ruvix/${BRAND}/${cpf}`);
  }

  updatePreferences(record: PreferencesUpdate) {
    return this.post<{ readonly codigoResposta?: number }>('checkout-ruvix/', record);
  }
}
