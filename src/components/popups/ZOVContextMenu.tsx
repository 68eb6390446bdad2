/*
 * Renders an icon that toggles a modal with a card of actions in the top right corner. Whether the
 * menu is open is local state, so the parent supplies the actions and is not told about opening or
 * closing.
 */
import { useState } from 'react';

import { getText } from '@/core/getText';
import { screenEdges } from '@/platform/screen/screenEdges';
import { getStatusBarHeight } from '@/theme/statusBar';
import { withTheme } from '@/theme/withTheme';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVCard } from '../layout/ZOVCard';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { LeaveMenuEntry } from './LeaveMenuEntry';
import { ZOVModal } from './ZOVModal';

export interface ZOVContextMenuProps {
  /**
   * `text` is the React key, the spoken label and the visible text at once, so it must be unique
   * within the menu.
   */
  menuOptions: readonly { readonly text: string; readonly onPress: () => void }[];
}

/** Menu in a header, which lists actions in the corner of the screen. */
export function ZOVContextMenu({ menuOptions }: ZOVContextMenuProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the back request, the backdrop, the entry for leaving and each action. Calling it on
  // a closed menu changes nothing.
  const close = () => setIsOpen(false);
  return (
    <>
      <ZOVTouchable
        onPress={() => setIsOpen(!isOpen)}
        accessibilityLabel="accessibility:menu"
        accessibilityState={{ expanded: isOpen }}
        style={styles.trigger}
      >
        <ZOVIcon name="menu-help" size={18} style={styles.icon} />
      </ZOVTouchable>
      <ZOVModal
        isVisible={isOpen}
        animationIn="fadeIn"
        backOpacity={0.7}
        onRequestClose={close}
        onBackdropPress={close}
        accessibilityLabel={getText('accessibility:menu')}
        style={styles.layer}
      >
        <ZOVCard float style={styles.card}>
          <LeaveMenuEntry onPress={close} style={styles.leave} />
          {menuOptions.map(({ text, onPress }) => (
            <ZOVTouchable
              key={text}
              onPress={() => {
                // Comes before the action, so that the menu closes even if `onPress` throws.
                close();
                onPress();
              }}
              accessibilityLabel={text}
              style={styles.entry}
            >
              <ZOVText v4 medium accessible={false} textKey={text} style={styles.text} />
            </ZOVTouchable>
          ))}
        </ZOVCard>
      </ZOVModal>
    </>
  );
}

/**
 * The base leaves the icon without a colour, and the entries `ru` and `ke` each add one. The
 * card's margin uses `||`, so a status bar height of 0 falls back to the screen's top edge: 0 and
 * 47 give 47, where `??` would keep 0. Both are read once, when the module loads.
 */
const styles = withTheme(
  {
    trigger: { padding: 6, marginRight: 10 },
    icon: {},
    layer: { margin: 0, justifyContent: 'flex-start', alignItems: 'flex-end' },
    card: { marginTop: getStatusBarHeight() || screenEdges.top, padding: 12 },
    leave: { minWidth: 90 },
    entry: { alignSelf: 'stretch', padding: 12 },
    text: { fontSize: 14, lineHeight: 24, letterSpacing: -0.1, color: '$darkGrayV2Colors' },
  },
  { ru: { icon: { color: '$defaultIconColor' } }, ke: { icon: { color: '$primaryColorV2Colors' } } },
);
