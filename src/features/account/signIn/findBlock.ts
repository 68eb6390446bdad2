import type { AppSettings } from '@/core/appSettings/types';
import { ZOVUserSerasaStatusEnum } from '@/core/enums/ZOVUserSerasaStatusEnum';

import { ERRORS, errorText } from '../errors';
import type { CrmInfo } from './AuthService';

declare module '@/core/appSettings/types' {
  interface AppSettings {
    /** Whether the loyalty record can block customers. */
    readonly canUseCRMInfo?: boolean;
    /** Whether a cancelled registration blocks the customer. */
    readonly serasa_motivo_status_validation?: boolean;
  }
}

function reasonOf(status: string, { motivoStatus, idretorno }: CrmInfo, settings: AppSettings) {
  const isCanceled = status === '2' && motivoStatus === ZOVUserSerasaStatusEnum.CANCELED;
  if (settings.serasa_motivo_status_validation && isCanceled) return ERRORS.SERASA_CANCELED;
  if (['3', '5'].includes(status)) return ERRORS.POSITIVE_RECORD;
  return idretorno === 'E' ? ERRORS.INACTIVE : ERRORS.FRAUD;
}

/** Returns why the loyalty record blocks a customer; undefined when it doesn't. */
export function findBlock(record: CrmInfo | null | undefined, settings: AppSettings) {
  const status = String(record?.statusorigem);
  return settings.canUseCRMInfo && record && !['1', '4'].includes(status)
    ? errorText(reasonOf(status, record, settings))
    : undefined;
}
