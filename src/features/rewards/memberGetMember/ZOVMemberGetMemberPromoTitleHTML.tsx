import { HtmlText } from '@/components/media/HtmlText';
import { sheet } from '@/theme/sheet';

/** Title of the promotion, in HTML with custom tags. */
export const ZOVMemberGetMemberPromoTitleHTML = ({ title }: { title: string }) => (
  <HtmlText html={title} style={styles.text} tagStyles={tagStyles} />
);

const styles = sheet({ text: { fontSize: 25, lineHeight: 50, textAlign: 'center', color: '$tertiaryFontColor' } });
const tagStyles = {
  titulo: { fontSize: 25, textAlign: 'center' },
  premio: { fontSize: 50, textAlign: 'center' },
  linha: { flexDirection: 'row', justifyContent: 'center' },
} as const;
