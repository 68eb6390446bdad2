/*
 * Draws the legal part below the card selection from the settings file: first a list of links,
 * then blocks of text. Both lists are optional, and a link entry without an address is skipped.
 * Addresses from the list pass through formatPdfUrl before the web view opens, with `value` as the
 * title if titleWebView is missing or empty, whereas a hyperlink inside a text opens its `href`
 * unchanged. The address of a link and the `key` of a topic also serve as React keys, so they must
 * be unique within their lists.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { pushToWebView } from '@/core/navigation/openPage';
import { createStyles } from '@/theme/createStyles';
import { formatPdfUrl } from '@/utils/formatPdfUrl';

import type { CardFooter } from '../cardSettings';

/** Legal texts from the settings file. */
export const SelectCardFooter = ({ links, content }: CardFooter) => (
  <View style={styles.footer}>
    {links?.map(
      ({ link, value, titleWebView }) =>
        link && (
          <ZOVTouchable
            key={link}
            accessibilityRole="link"
            accessibilityLabel={value}
            onPress={() => pushToWebView(formatPdfUrl(link), titleWebView || value)}
            style={styles.link}
          >
            <ZOVText v4 accessible={false} textKey={value} style={styles.linkText} />
            <ZOVIcon name="chevron-right" size={20} style={styles.arrow} />
          </ZOVTouchable>
        ),
    )}
    {content?.map(({ text, topics }, at) => (
      // oxlint-disable-next-line react/no-array-index-key -- fixed texts without names of their own
      <View key={at} style={styles.part}>
        {text && (
          <ZOVTextBlock
            v4
            commonTextStyle={styles.text}
            texts={[
              { textKey: text.value },
              text.hyperlink && { textKey: ' ' },
              text.hyperlink && {
                textKey: text.hyperlink.text,
                semiBold: true,
                underline: true,
                accessibilityRole: 'link',
                // This run exists only if there is a hyperlink. TypeScript doesn't carry that
                // check on a property into a callback that runs later, which is why the assertions
                // are needed.
                onPress: () => pushToWebView(text.hyperlink!.href, text.hyperlink!.titleWebView),
              },
            ]}
          />
        )}
        {topics?.map(({ key, value }) => (
          <ZOVTextBlock
            key={key}
            v4
            commonTextStyle={styles.text}
            texts={[{ textKey: `${key} `, semiBold: true }, { textKey: value }]}
          />
        ))}
      </View>
    ))}
  </View>
);

/**
 * A link's text line is only 20 high, so minHeight brings the touch area to 44.
 */
const styles = createStyles({
  footer: { paddingTop: 20, paddingBottom: 32, paddingHorizontal: 16, backgroundColor: '$graphiteV2Colors' },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    borderBottomWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.18)',
  },
  linkText: { flex: 1, fontSize: 14, lineHeight: 20, color: '$tertiaryFontColor' },
  arrow: { color: '$whiteIconColor' },
  part: { marginTop: 16 },
  text: { fontSize: 12, lineHeight: 18, color: '$tertiaryFontColor' },
});
