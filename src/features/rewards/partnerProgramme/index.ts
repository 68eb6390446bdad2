import { emitter } from '@/core/emitter';
import { SESSION_ENDED } from '@/core/http/token';
import type { Hub } from '@/core/hub';
import { clearMember } from '@/partner-sdk';

/** Entry to the partner programme, which keeps its own state. */
export const partnerProgramme: Hub = {
  reducers: {},
  runSagas() {
    emitter.on(SESSION_ENDED, () => void clearMember().catch(() => {}));
  },
};
