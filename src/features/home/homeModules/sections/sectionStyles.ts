import { sheet } from '@/theme/sheet';

/** Styles shared by the home's sections. */
export const sectionStyles = sheet({ header: { marginTop: 24, marginBottom: 12, paddingHorizontal: 16 } });
