import settings from '#settings';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { StorageService } from '@/core/storage/StorageService';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';

let isActiveHere = false;

/** Whether orders are managed by the newer system. Test builds have their own switch for it. */
export class OMSToggleService {
  static async init() {
    isActiveHere = Boolean(await StorageService.getString(ZOVStorageEnum.IS_OMS_ACTIVE).catch(() => ''));
  }

  static async updateValue(value: boolean) {
    isActiveHere = value;
    await StorageService.setString(ZOVStorageEnum.IS_OMS_ACTIVE, value);
  }

  static isActive() {
    return settings.LOCAL_FEATURE_TOGGLE_ENABLED ? isActiveHere : RemoteConfigService.getBoolean('isOMSActive');
  }
}
