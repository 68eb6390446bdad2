import settings from '#settings';

/** Whether e-commerce requests use the newer API. */
export class NALToggleService {
  static isActive() {
    return settings.IS_NAL_ACTIVE;
  }
}
