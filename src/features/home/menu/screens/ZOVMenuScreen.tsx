/*
 * Shows the whole menu as one scrolling page: greeting, shortcuts, main list, social channels and
 * version line. The three lists read their entries from the store themselves, so the screen passes
 * them nothing. It adds the user's name, the version details and a report to analytics whenever it
 * gains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { updates } from '@/platform/updates/updates';
import { createStyles } from '@/theme/createStyles';

import { MenuFastIcons } from '../components/MenuFastIcons';
import { MenuIcons } from '../components/MenuIcons';
import { Separator } from '../components/Separator';
import { SocialIcons } from '../components/SocialIcons';

/** Shown as the update version while the app runs the bundle it was installed with. */
const NO_UPDATE = 'v0';
/** Some ids are long and random, and their first characters are enough to tell them apart. */
const ID_LENGTH = 8;

/**
 * Returns "v0" at first and the shortened id once the lookup has finished. An id of
 * "3f2a9c1e-77b0" gives "3f2a9c1e".
 */
function useUpdateVersion() {
  const [version, setVersion] = useState(NO_UPDATE);
  useEffect(() => {
    // A missing update and an empty id both fall back to "v0". The empty rejection handler keeps
    // the current value and prevents an unhandled rejection, since the version is merely
    // informative.
    updates.getRunning().then(
      (running) => setVersion(running?.id.slice(0, ID_LENGTH) || NO_UPDATE),
      () => {},
    );
  }, []);
  return version;
}

/** Menu of the app, with the entries that the home modules name. */
function MenuScreen({ sendToAnalytics }: ScreenProps) {
  const user = useAppSelector(selectUser);
  // `||` instead of `??`, so that an empty nick also gives way to the first name. Without a user
  // there is no greeting.
  const userName = user?.nick || user?.firstName;
  const { appVersion, buildVersion } = deviceInfo;
  const codePushVersion = useUpdateVersion();

  // `useFocusEffect` runs again when its callback changes. Without `useCallback`, each render of
  // the focused screen, such as the one after the version arrives, would be reported as another
  // visit.
  useFocusEffect(useCallback(() => sendToAnalytics(), [sendToAnalytics]));

  // The greeting's accessibility label leaves out the smile, so screen readers speak the words
  // alone. `MenuFastIcons` ends with its own separator, hence none between it and `MenuIcons`.
  return (
    <ScrollView testID="zov-menu-scroll" contentContainerStyle={styles.page}>
      {userName && (
        <ZOVText
          v4
          bold
          isPageTitle
          accessibilityRole="header"
          textKey={`${getText('fidelity:menu:title', { userName })} ${getText('fidelity:menu:smile')}`}
          accessibilityLabel={getText('fidelity:menu:title', { userName })}
          style={styles.greeting}
        />
      )}
      <MenuFastIcons />
      <MenuIcons />
      <Separator />
      <View style={styles.section}>
        <ZOVText v4 semiBold accessibilityRole="header" textKey="drawer-menu:social-items:title" style={styles.title} />
        <SocialIcons />
      </View>
      <Separator />
      <ZOVText
        v4
        textKey="menu:version:number"
        textParams={{ appVersion, buildVersion, codePushVersion }}
        style={[styles.section, styles.version]}
      />
    </ScrollView>
  );
}

/**
 * The top bar is hidden, so the greeting serves as the page's title.
 */
export const ZOVMenuScreen = withBaseScreen(MenuScreen, {
  topBar: { visible: false },
  layout: {
    hasTabBar: true,
    statusBar: { barStyle: 'dark-content', color: 'transparent' },
  },
});

/**
 * Defined below its users, which works because they read it when rendering, after the module has
 * been evaluated.
 */
const styles = createStyles(
  {
    page: { paddingTop: 24, paddingBottom: 8 },
    greeting: { marginHorizontal: 20, marginBottom: 16, fontSize: 28, color: '$graphiteV2Colors' },
    section: { marginVertical: 24, marginHorizontal: 20 },
    title: { marginBottom: 8, fontSize: 18, color: '$graphiteV2Colors' },
    version: { fontSize: 12, color: '$darkGrayV2Colors' },
  },
  { greeting: { marginHorizontal: 8 }, section: { marginHorizontal: 8 } },
);
