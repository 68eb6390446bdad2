import { RemoteConfigService } from '@/core/toggles/RemoteConfigService';

interface Configs {
  /** Starts of the app until the first question. */
  readonly numberOfSections: number;
  readonly daysAfterLastReview: number;
}

export const isFeatureActive = () => RemoteConfigService.getBoolean('inappReviewActive');
export const configs = () => RemoteConfigService.getJson<Configs>('inappReviewConfigs');
