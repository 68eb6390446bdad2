/*
 * Draws the menu tab: a title and a card with one row per known entry, closed by a row for signing
 * out. The ids come from the store through selectMenuEntries, and menuEntries supplies the icon,
 * label and action of each. Pressing an entry switches to the loyalty tab and opens the screen
 * there a moment later, while signing out just dispatches an action.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { removeLoggedUser } from '@/features/account/user/actions';
import { selectMenuEntries } from '@/features/homeModules/selectors';
import type { IconName } from '@/theme/icons/iconList';
import { sheet } from '@/theme/sheet';

import { menuEntries } from '../menuEntries';

/** The tab's stack must be mounted before a screen can open in it. */
const MOUNT_MS = 200;

/**
 * Returns at once, and open runs later from a timer, so the caller can neither wait for it nor
 * catch what it throws.
 */
function openInFidelity(open: () => void) {
  jumpToFidelity();
  setTimeout(open, MOUNT_MS);
}

interface RowProps {
  readonly icon: IconName;
  readonly label: string;
  readonly onPress: () => void;
}

/**
 * The label is a text key and serves as the row's accessibility label as well.
 */
const Row = ({ icon, label, onPress }: RowProps) => (
  <ZOVTouchable onPress={onPress} accessibilityLabel={label} style={styles.row}>
    <ZOVIcon name={icon} size={24} style={styles.icon} />
    <ZOVText v4 textKey={label} style={styles.label} />
    <ZOVIcon name="chevron-right" size={20} style={styles.chevron} />
  </ZOVTouchable>
);

function MenuScreen({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const entries = useAppSelector(selectMenuEntries);

  // Reports the opening after the first render, and again only if withBaseScreen hands over
  // another function.
  useEffect(() => sendToAnalytics(), [sendToAnalytics]);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <ZOVText v4 semiBold accessibilityRole="header" textKey="footer-tab:menu" style={styles.title} />
      <View style={styles.card}>
        {entries.map(({ id }) => {
          // An id missing from menuEntries gives undefined and draws no row. The sign-out row
          // stands outside this loop, so it remains even when the list is empty.
          const entry = menuEntries[id];
          return (
            entry && <Row key={id} icon={entry.icon} label={entry.label} onPress={() => openInFidelity(entry.open)} />
          );
        })}
        <Row icon="exit" label="drawer-menu:menu-items:logout" onPress={() => dispatch(removeLoggedUser())} />
      </View>
    </ScrollView>
  );
}

/**
 * With the top bar hidden, the title inside the scroll view is the screen's only heading.
 */
export const ZOVMenuScreen = withBaseScreen(MenuScreen, { topBar: { visible: false }, layout: { hasTabBar: true } });

const styles = sheet({
  page: { flex: 1 },
  content: { paddingBottom: 24 },
  title: { fontSize: 24, marginTop: 24, marginBottom: 16, marginHorizontal: 20, color: '$graphiteV2Colors' },
  card: {
    marginHorizontal: 16,
    borderRadius: 12,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 16 },
  icon: { color: '$primaryColorV2Colors' },
  label: { flex: 1, marginLeft: 16, fontSize: 16, color: '$graphiteV2Colors' },
  chevron: { color: '$mediumGrayV2Colors' },
});
