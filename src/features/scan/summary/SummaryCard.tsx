/*
 * Draws the frame shared by the summaries of a purchase: a card with a heading, a line and any
 * content below.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly title: TextKey;
  readonly children: ReactNode;
}

/**
 * Exported so that content can draw the same line between its own parts. With its margins it takes
 * 12 + 1 + 12 = 25 in height.
 */
export const Rule = () => <View style={styles.rule} />;

/** A card with a title above a line. */
export const SummaryCard = ({ title, children }: Props) => (
  <ZOVCard base style={styles.card}>
    <ZOVText v4 semiBold accessibilityRole="header" textKey={title} style={styles.title} />
    <Rule />
    {children}
  </ZOVCard>
);

const styles = createStyles({
  card: { padding: 16 },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  rule: { height: 1, marginVertical: 12, backgroundColor: '$aluminumV2Colors' },
});
