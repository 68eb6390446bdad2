import { createStyles } from '@/theme/createStyles';

/** Styles shared by the sections of an order's details. */
export const infoStyles = createStyles({
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  heading: { marginTop: 24, marginBottom: 12, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  divider: { height: 1, marginVertical: 12, backgroundColor: '$aluminumV2Colors' },
});
