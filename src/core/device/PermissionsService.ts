/*
 * Translates between the app's permission and status enums and the words that the platform layer
 * uses. A check first maps the permission to a platform kind, then the answer to a status; a
 * location request needs just the second step.
 */
import { ZOVPermissionEnum } from '@/core/enums/ZOVPermissionEnum';
import { ZOVPermissionStatusEnum } from '@/core/enums/ZOVPermissionStatusEnum';
import {
  requestSystemPermission,
  checkSystemPermission,
  type PermissionKind,
} from '@/platform/permissions/permissions';

const kinds: Partial<Record<ZOVPermissionEnum, PermissionKind>> = {
  [ZOVPermissionEnum.LOCATION]: 'LOCATION_WHEN_IN_USE',
  [ZOVPermissionEnum.CAMERA]: 'CAMERA',
  [ZOVPermissionEnum.MICROPHONE]: 'MICROPHONE',
};
/**
 * The words don't match one to one: `denied` becomes UNDETERMINED, and only `blocked` becomes
 * DENIED.
 */
const statuses: Record<string, ZOVPermissionStatusEnum> = {
  granted: ZOVPermissionStatusEnum.AUTHORIZED,
  denied: ZOVPermissionStatusEnum.UNDETERMINED,
  blocked: ZOVPermissionStatusEnum.DENIED,
  unavailable: ZOVPermissionStatusEnum.RESTRICTED,
};
/**
 * An answer missing from the table counts as undetermined.
 */
const statusOf = (answer: string) => statuses[answer] ?? ZOVPermissionStatusEnum.UNDETERMINED;

export class PermissionsService {
  static readonly EVENTS = {
    /** Emitted when no position could be obtained. */
    SHOW_NO_LOCATION: 'PERMISSIONS_SERVICE.SHOW_NO_LOCATION',
  } as const;

  /**
   * A permission without an entry in `kinds` gives RESTRICTED without asking the system.
   */
  static async check(permission: ZOVPermissionEnum) {
    const kind = kinds[permission];
    return kind ? statusOf(await checkSystemPermission(kind)) : ZOVPermissionStatusEnum.RESTRICTED;
  }

  static checkLocation() {
    return PermissionsService.check(ZOVPermissionEnum.LOCATION);
  }

  static async requestLocation() {
    return statusOf(await requestSystemPermission('LOCATION_WHEN_IN_USE'));
  }
}
