import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { ReviewedCustomer } from './actions';

/** The birth date as "YYYY-MM-DD". */
interface ReviewRequest extends Omit<ReviewedCustomer, 'firstName'> {
  /** Photos as base64; null for one that is missing. */
  readonly photoDocumentFront: string | null;
  readonly photoDocumentBack: string | null;
  readonly photoDocumentSelfie: string | null;
}

/** Asks for a new password for customers who prove by photos who they are. */
export class ForgotPasswordIdentificationReviewService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  /** Rejects when the facts are not those of the registration. */
  validateUserData(facts: ReviewedCustomer) {
    return this.post('client/validate/info/method/recovery', facts);
  }

  sendPhotosAndUserData(request: ReviewRequest) {
    return this.post('client/recovery/photo/password', request);
  }
}
