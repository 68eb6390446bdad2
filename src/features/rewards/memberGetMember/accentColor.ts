import { brandSelect } from '@/core/brand';

/** Of all that can be pressed around an invitation. */
export const accentColor = brandSelect({ ru: '$primaryColorV2Colors', ke: '$secondaryColorV2Colors' } as const);
