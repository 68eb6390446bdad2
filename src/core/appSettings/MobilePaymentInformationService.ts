import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** Named files of texts and pictures. */
export class MobilePaymentInformationService extends BaseService {
  constructor() {
    super(API.INFORMATION);
  }

  getInformation<T>(name: string) {
    return this.noAuthenticationGet<T>(`${name}.json`);
  }
}
