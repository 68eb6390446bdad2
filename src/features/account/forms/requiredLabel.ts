import { getText } from '@/core/getText';

/** How a field that must be filled in is labelled and read out. Takes text keys. */
export const requiredLabel = (label: string, spoken = label) => ({
  label: `${getText(label)}*`,
  accessibilityLabel: `${getText(spoken)}. ${getText('common:accessibility:required-field')}`,
});
