import { ZOVText } from '@/components/text/ZOVText';
import { sheet } from '@/theme/sheet';

/** The address or number of a customer, most of its characters hidden. */
export const Contact = ({ text }: { readonly text: string }) => (
  <ZOVText v4 bold textKey={text} style={styles.contact} />
);

const styles = sheet({ contact: { fontSize: 16, lineHeight: 24, letterSpacing: 1.5, color: '$graphiteV2Colors' } });
