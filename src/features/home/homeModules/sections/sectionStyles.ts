import { sheet } from '@/theme/sheet';

/** What the sections of the home have in common. */
export const sectionStyles = sheet({ header: { marginTop: 24, marginBottom: 12, paddingHorizontal: 16 } });
