import { createStyles } from '@/theme/createStyles';

/** Styles shared by the parts of a seller's card. */
export const sellerStyles = createStyles({
  line: { height: 1, marginVertical: 16, backgroundColor: '$silverV2Colors' },
  title: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  small: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  value: { flexShrink: 0, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
  link: { fontSize: 14, lineHeight: 20 },
  touch: { minHeight: 44, marginVertical: -12, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
