/*
 * Renders an HTML title whose custom tags get their look from a style table.
 */
import { HtmlText } from '@/components/media/HtmlText';
import { createStyles } from '@/theme/createStyles';

/** Title of the promotion, in HTML with custom tags. */
export const ZOVMemberGetMemberPromoTitleHTML = ({ title }: { title: string }) => (
  <HtmlText html={title} style={styles.text} tagStyles={tagStyles} />
);

const styles = createStyles({
  text: { fontSize: 25, lineHeight: 50, textAlign: 'center', color: '$tertiaryFontColor' },
});
/**
 * The keys are the tag names used in the title. The const assertion keeps values such as 'center'
 * as literal types instead of string.
 */
const tagStyles = {
  titulo: { fontSize: 25, textAlign: 'center' },
  premio: { fontSize: 50, textAlign: 'center' },
  linha: { flexDirection: 'row', justifyContent: 'center' },
} as const;
