import { statesList } from '@/utils/statesList';

/** Brazilian states, sorted by name. */
export const ufList = statesList
  .map(({ value, fullName }) => ({ value, label: fullName }))
  .sort((a, b) => a.label.localeCompare(b.label, 'pt-BR'));
