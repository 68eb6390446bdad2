import { RemoteConfigService } from '@/core/toggles/RemoteConfigService';
import { firebasePerformance } from '@/platform/firebase/firebasePerformance';

export class FirebasePerformanceService {
  static async init() {
    const { enabled } = RemoteConfigService.getJson<{ enabled: boolean }>('firebasePerformanceConfig');
    await firebasePerformance.setCollectionEnabled(enabled === true);
  }
}
