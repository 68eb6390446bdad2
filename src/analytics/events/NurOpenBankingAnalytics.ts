import type { EventData } from '../EventData';
import { catchingErrors, report } from './report';

export const NurOpenBankingAnalytics = catchingErrors({
  interactionOpenBanking: (interaction: Omit<EventData['interaction'], 'category'>) =>
    report('interaction', { ...interaction, category: 'cartoes:gestao' }),
});
