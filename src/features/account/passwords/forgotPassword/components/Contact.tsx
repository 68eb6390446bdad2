import { ZOVText } from '@/components/text/ZOVText';
import { sheet } from '@/theme/sheet';

/** Masked e-mail address or phone number. */
export const Contact = ({ text }: { readonly text: string }) => (
  <ZOVText v4 bold textKey={text} style={styles.contact} />
);

const styles = sheet({ contact: { fontSize: 16, lineHeight: 24, letterSpacing: 1.5, color: '$graphiteV2Colors' } });
