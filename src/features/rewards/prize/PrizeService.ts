import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

interface CancellationReason {
  readonly id: string | number;
  readonly description: string;
  readonly relevance: number;
}

/** Redeems prizes and takes them back. */
export class PrizeService extends BaseService {
  constructor() {
    super(API.FIDELITY);
  }

  getCancellationReasons() {
    return this.get<readonly CancellationReason[]>('reason/cancellation');
  }

  activatePrize(body: object) {
    return this.post('activation/activate', body);
  }

  cancelPrize(body: { readonly id: string; readonly cancellationId: string | number }) {
    return this.post('activation/cancelate', body);
  }

  /** What a cancellation costs; an empty message when it costs nothing. */
  getCancellationMessage(prizeCode: string) {
    return this.get<{ readonly message: string }>(`activation/check/${encodeURIComponent(prizeCode)}`);
  }
}
