import { EcomBaseService } from '@/core/http/EcomBaseService';
import type { RequestSettings } from '@/core/http/request';

import { LegacyMyCardsService } from './LegacyMyCardsService';

/** The same safe with the newer version of its responses. */
export class NALMyCardsService extends LegacyMyCardsService {
  constructor(settings: RequestSettings = {}) {
    super({ ...settings, headers: { ...settings.headers, ...EcomBaseService.getNalHeader() } });
  }
}
