/*
 * Reports interactions under one fixed category, which the parameter type leaves out and the
 * spread order would override.
 */
import type { EventData } from '../EventData';
import { withSafeReports, report } from './report';

export const NurOpenBankingAnalytics = withSafeReports({
  interactionOpenBanking: (interaction: Omit<EventData['interaction'], 'category'>) =>
    report('interaction', { ...interaction, category: 'cartoes:gestao' }),
});
