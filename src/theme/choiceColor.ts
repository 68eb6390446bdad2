import { brandSelect } from '@/core/brand';

/** Of what is chosen, focused or ticked. It must not be the colour of actions where that looks like a mistake. */
export const choiceColor = brandSelect({ ru: '$primaryColorV2Colors', ke: '$primaryColor' } as const);
