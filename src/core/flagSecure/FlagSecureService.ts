/*
 * Passes requests to forbid or allow screen capture to the platform module and reads a remote
 * switch. Forbidding doesn't consult the switch itself, so callers must ask
 * `shouldDisableFlagSecure` first.
 */
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';
import { PreventScreenshotModule } from '@/platform/screenCapture/PreventScreenshotModule';

/** Prevents screenshots and recordings of screens with personal data. */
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
