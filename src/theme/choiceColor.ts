import { brandSelect } from '@/environments/brand';

/**
 * Colour of selected, focused and ticked controls. In "ke" the action colour is red, which would look like an error.
 */
export const choiceColor = brandSelect({ ru: '$primaryColorV2Colors', ke: '$primaryColor' } as const);
