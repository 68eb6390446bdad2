/*
 * Draws the home of the loyalty area: a greeting in a coloured header and, overlapping it, a card
 * for each known section. The section ids come from the store through selectHomeSections, and
 * homeSections turns each into an icon, texts and an action. The signed-in user, also from the
 * store, names the greeting and is announced to analytics through the emitter. withBaseScreen adds
 * the frame, in which the status bar lies transparent over the header.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { emitter } from '@/core/emitter';
import { ProfileMonitoring } from '@/core/reporting/ProfileMonitoring';
import { useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { sheet } from '@/theme/sheet';

import { homeSections } from '../homeSections';
import { selectHomeSections } from '../selectors';

/** A greeting, and a way into each section that the home modules name. */
function HomeFidelityScreen() {
  // The header pads itself by this inset plus 32, because the screen options turn the top safe
  // area off: an inset of 47 gives 79.
  const { top } = useSafeAreaInsets();
  const sections = useAppSelector(selectHomeSections);
  const user = useAppSelector(selectUser);
  // Without a user, or with an empty first name, the greeting falls back to the title that has no
  // name in it.
  const name = user?.firstName;

  // First of all: nothing that a signed-in customer does is reported before.
  useEffect(() => {
    // Runs after the first render and again whenever the selected user object changes; while
    // nobody is signed in, nothing is emitted.
    if (user) emitter.emit(AnalyticsService.SEND_CUSTOMER_TO_ANALYTICS, user);
  }, [user]);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <ProfileMonitoring name="HomeFidelityScreen">
        <View style={[styles.header, { paddingTop: top + 32 }]}>
          <ZOVText
            v4
            semiBold
            accessibilityRole="header"
            textKey={name ? 'home-greeting:title-named' : 'home-greeting:title'}
            textParams={{ name }}
            style={styles.greeting}
          />
          <ZOVText v4 textKey="home-greeting:text" style={styles.welcome} />
        </View>
      </ProfileMonitoring>
      <View style={styles.list}>
        {sections.map(({ id }, index) => {
          // An id that this app doesn't know gives undefined, and React then draws nothing in its
          // place. The key joins id and index, so an id listed twice, say at 0 and 2, still yields
          // two distinct keys.
          const section = homeSections[id];
          return (
            section && (
              <ZOVTouchable
                key={`${id} ${index}`}
                onPress={section.open}
                accessibilityLabel={section.title}
                style={styles.card}
              >
                <View style={styles.disc}>
                  <ZOVIcon name={section.icon} size={24} style={styles.icon} />
                </View>
                <View style={styles.words}>
                  <ZOVText v4 semiBold textKey={section.title} style={styles.title} />
                  <ZOVText v4 textKey={section.text} style={styles.text} />
                </View>
                <ZOVIcon name="chevron-right" size={20} style={styles.chevron} />
              </ZOVTouchable>
            )
          );
        })}
      </View>
    </ScrollView>
  );
}

/**
 * The top inset is off so that the header's colour reaches up behind the translucent status bar;
 * turning it on would add to the padding that the header already has.
 */
export const HomeFidelityScreenConnected = withBaseScreen(HomeFidelityScreen, {
  reportsOpening: true,
  topBar: { visible: false },
  layout: {
    hasTabBar: true,
    forceSafeAreaViewInset: { top: 'never', bottom: 'always' },
    statusBar: { barStyle: 'light-content', color: 'transparent', translucent: true },
  },
});

/**
 * The list's margin of -32 pulls the first card up over the header. The header's bottom padding of
 * 56 makes room for that and leaves 24 between the welcome text and the card, so change the two
 * together.
 */
const styles = sheet({
  page: { flex: 1 },
  content: { paddingBottom: 24 },
  header: {
    paddingBottom: 56,
    paddingHorizontal: 20,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: '$primaryColorV2Colors',
  },
  greeting: { fontSize: 26, color: '$tertiaryFontColor' },
  welcome: { marginTop: 4, fontSize: 16, color: '$tertiaryFontColor' },
  list: { marginTop: -32, paddingHorizontal: 16, gap: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderRadius: 12,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.1)',
  },
  disc: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$secondaryLightColor75OpacityV2Colors',
  },
  icon: { color: '$primaryColorV2Colors' },
  words: { flex: 1, marginHorizontal: 12 },
  title: { fontSize: 16, color: '$graphiteV2Colors' },
  text: { marginTop: 2, fontSize: 14, lineHeight: 19, color: '$leadV2Colors' },
  chevron: { color: '$mediumGrayV2Colors' },
});
