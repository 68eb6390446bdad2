/*
 * Pairs a top bar button with a modal that holds a single entry. The button opens the modal; the
 * backdrop, a close request or the entry itself closes it, and the entry then goes on to the
 * tutorial.
 */
import { useState } from 'react';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { pushToShopAndGoTutorial } from '@/core/navigation/scanAndGoStack';
import { screenEdges } from '@/platform/screen/screenEdges';
import { createStyles } from '@/theme/createStyles';
import { getStatusBarHeight } from '@/theme/statusBar';

/** Menu in the top bar that opens the tutorial again. */
export function ZOVShopMenu() {
  // Drives both the modal and the expanded state that screen readers announce for the button.
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // Closes the menu before leaving, because the push doesn't reset isOpen and the modal would
  // still be open over the tutorial.
  const explain = () => {
    close();
    pushToShopAndGoTutorial();
  };
  return (
    <>
      <ZOVTouchable
        onPress={() => setOpen(true)}
        accessibilityLabel="accessibility:menu"
        accessibilityState={{ expanded: isOpen }}
        style={styles.button}
      >
        <ZOVIcon name="menu-help" size={24} style={styles.icon} />
      </ZOVTouchable>
      <ZOVModal
        isVisible={isOpen}
        animationIn="fadeIn"
        backOpacity={0}
        onRequestClose={close}
        onBackdropPress={close}
        accessibilityLabel={getText('accessibility:menu')}
        style={styles.layer}
      >
        <ZOVCard float style={[styles.card, { marginTop: 8 + (getStatusBarHeight() || screenEdges.top) }]}>
          <ZOVTouchable onPress={explain} accessibilityLabel="shop-and-go:context:menu:tutorial" style={styles.entry}>
            <ZOVText v4 bold accessible={false} textKey="shop-and-go:context:menu:tutorial" style={styles.text} />
          </ZOVTouchable>
        </ZOVCard>
      </ZOVModal>
    </>
  );
}

/**
 * The layer puts the card in the top right corner. Its top margin is set inline, as it depends on
 * the device: a status bar of 24 gives 32, while a height of 0 falls back to screenEdges.top, so
 * an edge of 47 gives 55.
 */
const styles = createStyles({
  button: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$primaryColorV2Colors' },
  layer: { margin: 0, justifyContent: 'flex-start', alignItems: 'flex-end' },
  card: { marginRight: 8, padding: 0 },
  entry: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 20 },
  text: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
});
