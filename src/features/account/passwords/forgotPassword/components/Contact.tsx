/*
 * Renders its text in bold with extra letter spacing; RadioOption uses it for an option that isn't
 * disabled.
 */
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

/** Masked e-mail address or phone number. */
export const Contact = ({ text }: { readonly text: string }) => (
  <ZOVText v4 bold textKey={text} style={styles.contact} />
);

const styles = createStyles({
  contact: { fontSize: 16, lineHeight: 24, letterSpacing: 1.5, color: '$graphiteV2Colors' },
});
