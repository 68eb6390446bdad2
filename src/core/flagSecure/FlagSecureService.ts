import { RemoteConfigService } from '@/core/toggles/RemoteConfigService';
import { PreventScreenshotModule } from '@/platform/screenCapture/PreventScreenshotModule';

/** Keeps screens with personal data out of screenshots and recordings. */
export class FlagSecureService {
  static forbidScreenRecording() {
    return PreventScreenshotModule.forbid();
  }

  static allowScreenRecording() {
    return PreventScreenshotModule.allow();
  }

  static isFlagSecureInactive() {
    return RemoteConfigService.getBoolean('flagSecureInactive');
  }

  static shouldDisableFlagSecure() {
    return FlagSecureService.isFlagSecureInactive();
  }
}
