import { createStyles } from '@/theme/createStyles';

/** Styles shared by the pages after a proposal. */
export const outcomeStyles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, paddingBottom: 32 },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  button: { margin: 0, marginTop: 24 },
});
