import { getText } from '@/core/getText';

/** Returns the label and the accessibility label of a required field. Both parameters are text keys. */
export const requiredLabel = (label: string, spoken = label) => ({
  label: `${getText(label)}*`,
  accessibilityLabel: `${getText(spoken)}. ${getText('common:accessibility:required-field')}`,
});
