import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { ReviewedCustomer } from './actions';

/** The birth date is formatted as "YYYY-MM-DD". */
interface ReviewRequest extends Omit<ReviewedCustomer, 'firstName'> {
  /** Photos in base64; null when missing. */
  readonly photoDocumentFront: string | null;
  readonly photoDocumentBack: string | null;
  readonly photoDocumentSelfie: string | null;
}

/** Password reset for customers who prove their identity with photos. */
export class ForgotPasswordIdentificationReviewService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  /** Rejects when the data doesn't match the registration. */
  validateUserData(facts: ReviewedCustomer) {
    return this.post('client/validate/info/method/recovery', facts);
  }

  sendPhotosAndUserData(request: ReviewRequest) {
    return this.post('client/recovery/photo/password', request);
  }
}
