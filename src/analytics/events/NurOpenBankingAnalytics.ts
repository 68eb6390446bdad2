import type { EventData } from '../EventData';
import { harmless, report } from './report';

export const NurOpenBankingAnalytics = harmless({
  interactionOpenBanking: (interaction: Omit<EventData['interaction'], 'category'>) =>
    report('interaction', { ...interaction, category: 'cartoes:gestao' }),
});
