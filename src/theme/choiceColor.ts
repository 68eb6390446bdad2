import { brandSelect } from '@/core/brand';

/** The colour of selected, focused and ticked controls. In "ke" the action colour would read as an error. */
export const choiceColor = brandSelect({ ru: '$primaryColorV2Colors', ke: '$primaryColor' } as const);
