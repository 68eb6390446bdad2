/*
 * Shows the text of a key in a fixed size and line height, with a margin below it.
 */
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

/** Paragraph of information. */
export const InfoText = ({ text }: { readonly text: string }) => <ZOVText v4 textKey={text} style={styles.text} />;

const styles = createStyles({ text: { marginBottom: 24, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' } });
