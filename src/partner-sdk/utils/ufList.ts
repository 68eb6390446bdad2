import { statesList } from '@/utils/statesList';

/** The federative units by their names. */
export const ufList = statesList
  .map(({ value, fullName }) => ({ value, label: fullName }))
  .sort((a, b) => a.label.localeCompare(b.label, 'pt-BR'));
