import settings from '#settings';

/** Whether the e-commerce features use the newer API. */
export class NALToggleService {
  static isActive() {
    return settings.IS_NAL_ACTIVE;
  }
}
