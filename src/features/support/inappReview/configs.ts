/*
 * Reads the review question's switch and limits from remote config, anew on each call.
 */
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';

interface Configs {
  /** Number of starts before the question shows. */
  readonly numberOfSections: number;
  /**
   * Counted from the saved date.
   */
  readonly daysAfterLastReview: number;
}

export const isFeatureActive = () => RemoteConfigService.getBoolean('inappReviewActive');
export const configs = () => RemoteConfigService.getJson<Configs>('inappReviewConfigs');
