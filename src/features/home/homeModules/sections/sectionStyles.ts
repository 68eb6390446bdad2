import { createStyles } from '@/theme/createStyles';

/** Styles shared by the home's sections. */
export const sectionStyles = createStyles({ header: { marginTop: 24, marginBottom: 12, paddingHorizontal: 16 } });
