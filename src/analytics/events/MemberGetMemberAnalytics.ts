/*
 * Reports copying and sharing an invitation code, and sign-ups finished with or without one.
 */
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';

import { withSafeReports, report } from './report';

const app_origin = ZOVAppProductEnum.FIDELITY;
/**
 * Shared by both code events so that they name the same screen.
 */
const ofHome = { app_origin, nome_tela: FIDELITY_STACK.SCREEN.MGM_CREATE_SHARE };

export const MemberGetMemberAnalytics = withSafeReports({
  copyCode: () => report('copy_invitedcode', ofHome),
  shareCode: () => report('shared_invitedcode', ofHome),
  // Goes by truthiness: an empty string counts as no code and gives 'nao'.
  finishSignUpWithCode: (hasCode: unknown) =>
    report('signup_conclusion_invitedcode', { app_origin, condigo_inserido: hasCode ? 'sim' : 'nao' }),
});
