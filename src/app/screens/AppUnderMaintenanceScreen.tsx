/*
 * Renders a static notice with a picture, a title and a text, and dispatches startApp when the app
 * state changes. It keeps no state and offers no button. The outcome is decided in handleStartApp
 * of appSaga.ts, which loads the settings again and opens this notice once more while
 * settings.isAppUnderMaintenance is true.
 */
import { useEffect } from 'react';
import { AppState, Image, View } from 'react-native';

import { images } from '#images';
import { ZOVText } from '@/components/text/ZOVText';
import { startApp } from '@/core/app/actions';
import { useAppDispatch } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

/** Shown instead of the app. Restarts the app each time it comes to the foreground, until maintenance has ended. */
export function AppUnderMaintenanceScreen() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const subscription = AppState.addEventListener('change', () => dispatch(startApp()));
    // Without this removal the listener would outlive the notice and restart the app at later
    // state changes, even after the home has replaced it.
    return () => subscription.remove();
  }, [dispatch]);

  return (
    <View style={styles.page}>
      <Image source={images.APP_UNDER_MAINTENANCE} style={styles.picture} />
      <ZOVText
        v4
        semiBold
        center
        accessibilityRole="header"
        textKey="app-under-maintenance:title"
        style={styles.title}
      />
      <ZOVText v4 center textKey="app-under-maintenance:description" style={styles.text} />
    </View>
  );
}

const styles = createStyles({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: '$secondaryBackgroundColor',
  },
  picture: { width: 104, height: 104, marginBottom: 24 },
  title: { fontSize: 14, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 20, marginTop: 8, maxWidth: 300, color: '$leadV2Colors' },
});
