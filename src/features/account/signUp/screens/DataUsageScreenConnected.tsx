/*
 * Shows a static page with a close button, a title and a scrollable list of the data that the
 * sign-up asks for. The list is drawn from one table, so a new entry there needs no change in the
 * markup. The page has no state: closing it just goes back to the previous screen. Accessibility
 * differs by platform, because native screen readers get one prepared label per row, while
 * browsers get the visible texts.
 */
import { Platform, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { goBack } from '@/core/navigation/navigate';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { formFrame } from '../../forms/FormPage';

/**
 * Holds text keys, not texts. The title and text are visible, and spoken is the label that
 * replaces them for native screen readers. The icon is also the React key of its row, so two
 * entries must not share one.
 */
const uses = [
  {
    icon: 'cpf',
    title: 'common:cpf:uppercase',
    text: 'sign-up:data-usage:cpf',
    spoken: 'sign-up:data-usage:cpf:accessible',
  },
  {
    icon: 'mail',
    title: 'common:email',
    text: 'sign-up:data-usage:email',
    spoken: 'sign-up:data-usage:email:accessible',
  },
  {
    icon: 'lock3',
    title: 'common:password',
    text: 'sign-up:data-usage:password',
    spoken: 'sign-up:data-usage:password:accessible',
  },
  {
    icon: 'phone',
    title: 'common:cellphone',
    text: 'sign-up:data-usage:cellphone',
    spoken: 'sign-up:data-usage:cellphone:accessible',
  },
] as const;

/**
 * The platform can't change while the app runs, so it's read once. It decides both the labels of
 * the rows and the role of the title, which is a header in browsers and plain text elsewhere.
 */
const IS_WEB = Platform.OS === 'web';
/** Browsers read the text itself, and ignore labels on it. */
const getAccessibleLabel = (key: string) => (IS_WEB ? {} : { accessible: true, accessibilityLabel: getText(key) });

/** Explains why the sign-up asks for each piece of data. */
function DataUsageScreen() {
  // The divider belongs to the top of a row and is left out for index 0, so four rows get three
  // lines and none appears right under the bar.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <ZOVTouchable onPress={goBack} accessibilityLabel="sign-up:data-usage:close-button" style={styles.close}>
          <ZOVIcon name="close" size={18} style={styles.icon} />
        </ZOVTouchable>
        <ZOVText
          v4
          semiBold
          // The bar has room for two lines at this font scale.
          numberOfLines={2}
          maxFontSizeMultiplier={maxFontScale.line}
          textKey="signup:data-usage-title"
          accessibilityRole={IS_WEB ? 'header' : 'text'}
          style={styles.title}
        />
      </View>
      <ZOVScrollView contentContainerStyle={styles.list}>
        {uses.map(({ icon, title, text, spoken }, index) => (
          <View key={icon} {...getAccessibleLabel(spoken)} style={[styles.use, index > 0 && styles.next]}>
            <View style={styles.disc}>
              <ZOVIcon name={icon} size={24} style={styles.icon} />
            </View>
            <View style={styles.words}>
              <ZOVText v4 semiBold textKey={title} style={styles.name} />
              <ZOVText v4 textKey={text} style={styles.text} />
            </View>
          </View>
        ))}
      </ZOVScrollView>
    </View>
  );
}

export const DataUsageScreenConnected = withBaseScreen(DataUsageScreen, formFrame);

/**
 * Some sizes depend on each other. The close button is as high as the bar, 55, and two title lines
 * of 20 take 40 of that before font scaling. The disc is round because its radius, 22, is half of
 * its side, 44. On wide screens the list stops growing at 600 and stays centred.
 */
const styles = createStyles({
  page: { flex: 1 },
  bar: { height: 55, flexDirection: 'row', alignItems: 'center' },
  close: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, paddingRight: PAGE_MARGIN, fontSize: 17, lineHeight: 20, color: '$graphiteV2Colors' },
  list: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingHorizontal: PAGE_MARGIN, paddingBottom: 24 },
  use: { flexDirection: 'row', paddingVertical: 24 },
  next: { borderTopWidth: 1, borderTopColor: '$silverV2Colors' },
  disc: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$secondaryLightColor75OpacityV2Colors',
  },
  icon: { color: '$primaryColorV2Colors' },
  words: { flex: 1, marginLeft: 16 },
  name: { fontSize: 16, lineHeight: 22, color: '$graphiteV2Colors' },
  text: { marginTop: 4, fontSize: 14, lineHeight: 21, color: '$leadV2Colors' },
});
