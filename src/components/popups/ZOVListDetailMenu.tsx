import { type ReactNode, useState } from 'react';

import { sheet } from '@/theme/sheet';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { CornerBox } from './CornerBox';
import { LeaveMenuEntry } from './LeaveMenuEntry';

export interface ZOVListDetailMenuProps {
  /** What the box says. */
  children: ReactNode;
  /** The parent can open or close the menu with each render. */
  isVisible?: boolean;
  /** Text key. */
  accessibilityLabel?: string;
  testID?: string;
}

/** An icon for help; a press opens a small box of information at the top right. */
export function ZOVListDetailMenu(props: ZOVListDetailMenuProps) {
  const { children, isVisible = false, accessibilityLabel = 'accessibility:menu', testID } = props;
  const [isShown, setShown] = useState(isVisible);
  const [drawnWith, setDrawnWith] = useState(props);
  // A press re-renders with unchanged props, and must win.
  if (drawnWith !== props) {
    setDrawnWith(props);
    setShown(isVisible);
  }
  const close = () => setShown(false);

  return (
    <>
      <ZOVTouchable
        onPress={() => setShown(!isShown)}
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ expanded: isShown }}
        testID={testID}
        style={styles.button}
      >
        <ZOVIcon name="menu-help" size={20} style={styles.icon} />
      </ZOVTouchable>
      <CornerBox isVisible={isShown} onClose={close} label={accessibilityLabel} style={styles.box}>
        <LeaveMenuEntry onPress={close} />
        {children}
      </CornerBox>
    </>
  );
}

const styles = sheet({
  button: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$primaryFontColor' },
  box: { width: 195, paddingHorizontal: 12, paddingVertical: 8 },
});
