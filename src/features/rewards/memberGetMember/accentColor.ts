import { brandSelect } from '@/environments/brand';

/** Colour of the buttons and links on the invitation screens. */
export const accentColor = brandSelect({ ru: '$primaryColorV2Colors', ke: '$secondaryColorV2Colors' } as const);
