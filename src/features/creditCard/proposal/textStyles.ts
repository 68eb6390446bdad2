import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';

/** Colour of highlighted text. The offer colour is too pale on white. */
export const HIGHLIGHT = brandSelect({ ru: '#C94009', ke: '$secondaryColorV2Colors' } as const);

/** Colour of what is selected. */
export const CHOICE = brandSelect({ ru: '$primaryColorV2Colors', ke: '$secondaryColorV2Colors' } as const);

export const texts = createStyles({
  title: { marginBottom: 24, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  strong: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  small: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  highlight: { color: HIGHLIGHT },
  line: { height: 1, marginVertical: 16, backgroundColor: '$aluminumV2Colors' },
});
