import { BRAND } from '@/core/brand';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { Question } from './actions';

export class FAQService extends BaseService {
  constructor() {
    super(API.MOB);
  }

  fetchFAQ() {
    return this.get<readonly Question[]>(`admin/${BRAND}/faq-app`);
  }
}
