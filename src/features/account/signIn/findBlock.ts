import type { AppSettings } from '@/core/appSettings/types';
import { ZOVUserSerasaStatusEnum } from '@/core/enums/ZOVUserSerasaStatusEnum';

import { ERRORS, errorText } from '../errors';
import type { CrmInfo } from './AuthService';

declare module '@/core/appSettings/types' {
  interface AppSettings {
    /** The loyalty record decides who may come in. */
    readonly canUseCRMInfo?: boolean;
    /** A registration that was cancelled keeps its customer out. */
    readonly serasa_motivo_status_validation?: boolean;
  }
}

function reasonOf({ statusorigem = '', motivoStatus, idretorno }: CrmInfo, settings: AppSettings) {
  const isCanceled = statusorigem === '2' && motivoStatus === ZOVUserSerasaStatusEnum.CANCELED;
  if (settings.serasa_motivo_status_validation && isCanceled) return ERRORS.SERASA_CANCELED;
  if (['3', '5'].includes(statusorigem)) return ERRORS.POSITIVE_RECORD;
  return idretorno === 'E' ? ERRORS.INACTIVE : ERRORS.FRAUD;
}

/** Why the loyalty record keeps a customer out; nothing for those who may come in. */
export const findBlock = (record: CrmInfo | null | undefined, settings: AppSettings) =>
  settings.canUseCRMInfo && record && !['1', '4'].includes(record.statusorigem ?? '')
    ? errorText(reasonOf(record, settings))
    : undefined;
