import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** Loads text and image files by name. */
export class MobilePaymentInformationService extends BaseService {
  constructor() {
    super(API.INFORMATION);
  }

  getInformation<T>(name: string) {
    return this.noAuthenticationGet<T>(`${name}.json`);
  }
}
