/*
 * Shows the programme's logo and description, then a card with one row for each entry of links.
 * The rows hold no navigation logic of their own, as each calls its link's open function. After
 * mounting, the description is handed over as the place for the initial accessibility focus.
 * withBaseScreen wraps the component and receives the title of the top bar.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { Platform, ScrollView, View } from 'react-native';

import { images } from '#images';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { setInitialFocusAccessibility } from '@/core/accessibility/setInitialFocusAccessibility';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { links } from '../links';

/** Describes the loyalty programme and links to its documents. */
function About() {
  // Refers to the View around the first two paragraphs. It is null until that View mounts, so it
  // is read in the effect and not while rendering.
  const description = useRef<ComponentRef<typeof View>>(null);
  const programme = getText('common:fidelity-program');
  // Both parameters get the programme's name, so one object serves all three paragraphs.
  const names = { program: programme, brand: programme };

  // void discards the call's result, because React would take a returned value for the effect's
  // cleanup function.
  useEffect(() => void setInitialFocusAccessibility(description), []);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <ZOVImage source={images.LOGO_LOGIN} resizeMode="contain" style={styles.logo} />
        {/* One element for phones' screen readers. In a browser it would be announced as a button. */}
        <View ref={description} accessible={Platform.OS !== 'web'}>
          <ZOVText v4 textKey="about:subtitle:text:one" textParams={names} style={styles.text} />
          <ZOVText v4 textKey="about:subtitle:text:two" textParams={names} style={styles.text} />
        </View>
        <ZOVText v4 textKey="about:subtitle:text:three" textParams={names} style={styles.text} />
      </View>
      <View style={[styles.card, styles.links]}>
        {links.map(({ label, open }, index) => (
          <ZOVTouchable
            key={label}
            onPress={open}
            accessibilityLabel={label}
            style={[styles.link, index > 0 && styles.line]}
          >
            <ZOVText v4 medium textKey={label} style={styles.label} />
            <ZOVIcon name="chevron-right" size={20} style={styles.chevron} />
          </ZOVTouchable>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The options come from a function, so their texts are looked up when it is called. The
 * programme's name is fetched first and then inserted into the title as its about parameter.
 */
export const AboutScreen = withBaseScreen(About, () => ({
  reportsOpening: true,
  topBar: {
    visible: true,
    title: { text: getText('about:title', { about: getText('common:fidelity-program') }) },
  },
}));

/**
 * About can use this constant although it is declared later, since it reads it only on rendering,
 * after the module has been evaluated. The links card replaces the card's horizontal padding of 20
 * with 0, and each link's margin of 20 restores the inset, so the separator lines are inset too.
 */
const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN, paddingBottom: 32 },
  card: {
    marginBottom: 16,
    padding: 20,
    borderRadius: 12,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.08)',
  },
  logo: { width: 140, height: 48, marginBottom: 8 },
  text: { marginTop: 12, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  links: { paddingVertical: 4, paddingHorizontal: 0 },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: 56, marginHorizontal: 20, paddingVertical: 12 },
  line: { borderTopWidth: 1, borderTopColor: '$aluminumV2Colors' },
  label: { flex: 1, fontSize: 16, lineHeight: 22, color: '$graphiteV2Colors' },
  chevron: { color: '$mediumGrayV2Colors' },
});
