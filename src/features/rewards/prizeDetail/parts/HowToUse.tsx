/*
 * Renders a titled section with instructions that arrive as HTML. A missing html becomes an empty
 * string and the title still shows, so a caller that wants no section must leave the component
 * out.
 */
import { View } from 'react-native';

import { HtmlText } from '@/components/media/HtmlText';
import { ZOVText } from '@/components/text/ZOVText';
import { IS_RU } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';

export const HowToUse = ({ html = '' }: { html?: string | undefined }) => (
  <View style={styles.section}>
    <ZOVText
      v4
      semiBold
      uppercase={IS_RU}
      accessibilityRole="header"
      textKey="common:how-to-use"
      style={styles.title}
    />
    <HtmlText v4 html={html} style={styles.text} tagStyles={tagStyles} />
  </View>
);

const styles = createStyles({
  section: { marginTop: 24, marginBottom: 24 },
  title: { marginBottom: 8, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 22, color: '$leadV2Colors' },
});
/**
 * Applied by HTML tag name: each paragraph gets a gap below it.
 */
const tagStyles = { p: { marginBottom: 6 } };
