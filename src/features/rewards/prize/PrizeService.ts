import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

interface CancellationReason {
  readonly id: string | number;
  readonly description: string;
  readonly relevance: number;
}

/** Redeems and cancels prizes. */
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

  /** Fetches a warning about what the cancellation costs; its message is empty when it costs nothing. */
  getCancellationMessage(prizeCode: string) {
    return this.get<{ readonly message: string }>(`activation/check/${encodeURIComponent(prizeCode)}`);
  }
}
