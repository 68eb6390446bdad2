/*
 * Renders the prize's name in upper case as the page's title; an undefined name becomes an empty
 * string.
 */
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

export const PrizeName = ({ name = '' }: { name: string | undefined }) => (
  <ZOVText v4 semiBold uppercase isPageTitle accessibilityRole="header" textKey={name} style={styles.name} />
);

const styles = createStyles({ name: { marginBottom: 24, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' } });
