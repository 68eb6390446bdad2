import settings from '#settings';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** Tracking pixel of the firm that rates shops. */
export class EBitService extends BaseService {
  constructor() {
    super(API.E_BIT_API);
  }

  submitEbitInformation(query: string) {
    return this.noAuthenticationGet<unknown>(`b1${settings.E_BIT_STORE_ID}5.gif?${query}`);
  }
}
