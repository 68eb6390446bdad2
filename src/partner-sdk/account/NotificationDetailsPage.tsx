/*
 * Shows the title and text of one notification. The whole object arrives in the route params, so
 * nothing is loaded here and whoever navigates must pass all of it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Header } from '../design-system/Header';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, type PageProps } from '../services/navigation';
import type { Notification } from './NotificationsPage';

/**
 * Merged into the navigation service's own interface. This is what gives
 * PageProps<'NotificationDetails'> its typed params, with the route declared beside its page.
 */
declare module '../services/navigation' {
  interface RouteParams {
    NotificationDetails: { readonly notification: Notification };
  }
}

export const NotificationDetailsPage = ({ route }: PageProps<'NotificationDetails'>) => (
  <View style={styles.page}>
    <Header titleCenter="Notificações" iconRight={{ iconSource: 'times', onPress: goBackOrHome }} />
    <ScrollView contentContainerStyle={styles.content}>
      <Text type="h4">{route.params.notification.title}</Text>
      <Text type="body2" colorName="grey5">
        {route.params.notification.text}
      </Text>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { gap: 8, padding: 16 },
});
