/*
 * Draws the contact channels of the help area in one card under a header. `Contacts` hands short
 * names to `Contact`, and both turn them into text keys through `key`, so the words and numbers
 * shown come from the texts and not from this code.
 */
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

/**
 * Puts the names under one namespace: 'sac:phone' becomes 'attendance:sac:phone'.
 */
const key = (name: string) => `attendance:${name}`;

/**
 * A line's name is also its React key, so the lines of one contact must differ. They are
 * selectable, which lets the customer copy a number.
 */
const Contact = ({ title, lines }: { readonly title: string; readonly lines: readonly string[] }) => (
  <View style={styles.contact}>
    <ZOVText v4 semiBold textKey={key(title)} style={styles.title} />
    {lines.map((line) => (
      <ZOVText key={line} v4 selectable textKey={key(line)} style={styles.text} />
    ))}
  </View>
);

export const Contacts = () => (
  <>
    <ZOVText v4 semiBold accessibilityRole="header" textKey={key('page-name')} style={styles.heading} />
    <ZOVCard base style={styles.card}>
      <Contact title="central" lines={['number:first-option', 'number:second-option']} />
      <View style={styles.line} />
      <Contact title="schedule:title" lines={['schedule:content']} />
      <View style={styles.line} />
      <View style={styles.row}>
        <Contact title="support:title" lines={['support:phone']} />
        <Contact title="sac:title" lines={['sac:phone']} />
      </View>
    </ZOVCard>
  </>
);

const styles = createStyles({
  heading: { marginTop: 20, marginBottom: 12, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  card: { padding: 16 },
  contact: { flexShrink: 1 },
  title: { fontSize: 14, lineHeight: 22, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  line: { height: 1, marginVertical: 12, backgroundColor: '$aluminumV2Colors' },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 12 },
});
