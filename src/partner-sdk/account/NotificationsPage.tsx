/*
 * Lists a fixed set of notifications and passes the pressed object itself to the details page.
 */
import { MenuRow } from '../components/MenuRow';
import { navigate } from '../services/navigation';
import { MenuPage } from './MenuPage';

/**
 * The index starts at 0, so '01/01' gets id '1' and the title "Notificação 1".
 */
const notifications = ['01/01', '02/02', '03/03', '04/04'].map((date, i) => ({
  id: String(i + 1),
  title: `Notificação ${i + 1}`,
  label: `Essa é a notificação ${i + 1}`,
  date,
  text: `Esse é o texto da notificação ${i + 1}`,
}));

/**
 * Follows the array above: removing a field there breaks the details page at compile time if it
 * reads it.
 */
export type Notification = (typeof notifications)[number];

/** Sample data: the back-end sends no notifications yet, and no page links here. */
export const NotificationsPage = () => (
  <MenuPage title="Notificações">
    {notifications.map((notification) => (
      <MenuRow
        key={notification.id}
        testID="MyAccount Ir para a notificação"
        title={notification.title}
        subtitle={notification.date}
        label={notification.label}
        onPress={() => navigate('NotificationDetails', { notification })}
      />
    ))}
  </MenuPage>
);
