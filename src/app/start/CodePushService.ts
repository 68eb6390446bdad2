/*
 * Wraps the platform's updates in two static methods, one that clears them and one that reads the
 * running one.
 */
import { ToastrService } from '@/core/app/ToastrService';
import { BaseService } from '@/core/http/BaseService';
import { updates } from '@/platform/updates/updates';

/** Over-the-air updates. */
export class CodePushService extends BaseService {
  static async clearUpdates() {
    // The toast waits for the clearing: if that rejects, no toast appears and the caller gets the
    // error.
    await updates.clear();
    ToastrService.show('code-push:cache-clean');
  }

  static getUpdateMetadata() {
    return updates.getRunning();
  }
}
