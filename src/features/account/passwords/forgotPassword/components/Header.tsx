/*
 * Renders a title above a subtitle, each with an optional label for screen readers that can differ
 * from the visible text. The title has the role of a header.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

/**
 * The two accessibility labels are optional. An omitted or empty one is passed on as undefined, so
 * no empty label replaces the visible text.
 */
interface Props {
  readonly title: string;
  readonly subTitle: string;
  readonly accessibilityLabelTitle?: string;
  readonly accessibilityLabelSubtitle?: string;
}

/** Title and instructions of a step. */
export const Header = ({ title, subTitle, accessibilityLabelTitle = '', accessibilityLabelSubtitle = '' }: Props) => (
  <View>
    <ZOVText
      v4
      bold
      textKey={title}
      accessibilityLabel={accessibilityLabelTitle || undefined}
      accessibilityRole="header"
      style={styles.title}
    />
    <ZOVText
      v4
      textKey={subTitle}
      accessibilityLabel={accessibilityLabelSubtitle || undefined}
      style={styles.subTitle}
    />
  </View>
);

const styles = createStyles({
  title: { fontSize: 24, lineHeight: 30, color: '$graphiteV2Colors' },
  subTitle: { marginTop: 8, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
