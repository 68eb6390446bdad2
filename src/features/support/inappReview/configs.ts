import { RemoteConfigService } from '@/core/toggles/RemoteConfigService';

interface Configs {
  /** Number of starts before the question shows. */
  readonly numberOfSections: number;
  readonly daysAfterLastReview: number;
}

export const isFeatureActive = () => RemoteConfigService.getBoolean('inappReviewActive');
export const configs = () => RemoteConfigService.getJson<Configs>('inappReviewConfigs');
