/*
 * Requests the question list from the MOB API, with the brand as part of the path.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { BRAND } from '@/environments/brand';

import type { Question } from './actions';

export class FAQService extends BaseService {
  constructor() {
    super(API.MOB);
  }

  fetchFAQ() {
    return this.get<readonly Question[]>(`admin/${BRAND}/faq-app`);
  }
}
