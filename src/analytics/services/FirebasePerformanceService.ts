/*
 * Sets Firebase's performance collection from remote config, where nothing but a literal `true`
 * switches it on.
 */
import { firebasePerformance } from '@/platform/firebase/firebasePerformance';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';

export class FirebasePerformanceService {
  static async init() {
    const { enabled } = RemoteConfigService.getJson<{ enabled: boolean }>('firebasePerformanceConfig');
    await firebasePerformance.setCollectionEnabled(enabled === true);
  }
}
