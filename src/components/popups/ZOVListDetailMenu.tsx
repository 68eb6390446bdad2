import { type ReactNode, useState } from 'react';

import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { CornerBox } from './CornerBox';
import { LeaveMenuEntry } from './LeaveMenuEntry';

export interface ZOVListDetailMenuProps {
  /** Content of the box. */
  children: ReactNode;
  /** Opens or closes the menu each time the parent renders. */
  isVisible?: boolean;
  /** Text key or text. */
  accessibilityLabel?: string;
  testID?: string;
}

/** Help icon that opens a small information box at the top right. */
export function ZOVListDetailMenu(props: ZOVListDetailMenuProps) {
  const { children, isVisible = false, accessibilityLabel = 'accessibility:menu', testID } = props;
  const [isShown, setShown] = useState(isVisible);
  const [drawnWith, setDrawnWith] = useState(props);
  // A press re-renders with the same props object and must keep its effect.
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

const styles = createStyles({
  button: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$primaryFontColor' },
  box: { width: 195, paddingHorizontal: 12, paddingVertical: 8 },
});
