import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { getText } from '@/core/getText';
import { ModalLayer } from '@/platform/modal/ModalLayer';
import { sheet } from '@/theme/sheet';
import { IS_IOS } from '@/utils/platform';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';

export interface ZOVListDetailMenuProps {
  /** What the box says. */
  children: ReactNode;
  /** The owner's wish, which counts anew whenever it draws the menu. */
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
  // A press alone draws it with the same props.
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
      <ModalLayer
        isVisible={isShown}
        animationIn="fadeIn"
        animationInTiming={100}
        backdropOpacity={0}
        onBackdropPress={close}
        accessibilityLabel={getText(accessibilityLabel)}
        style={styles.screen}
      >
        <View style={styles.box}>
          {children}
          {/* For those who can't see that a press beside the box closes it. A keyboard has its Escape. */}
          <ZOVTouchable
            onPress={close}
            accessibilityLabel="accessibility:exit-info-menu"
            focusable={false}
            hitSlop={0}
            style={styles.exit}
          />
        </View>
      </ModalLayer>
    </>
  );
}

const styles = sheet({
  button: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$primaryFontColor' },
  screen: { margin: 0, justifyContent: 'flex-start', alignItems: 'flex-end' },
  box: {
    width: 195,
    marginTop: IS_IOS ? 35 : 15,
    marginRight: 15,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: '$secondaryBackgroundColor',
    shadowColor: '$shadowColor',
    shadowOffset: { width: 0, height: 0 },
    shadowRadius: 5,
    shadowOpacity: 0.5,
    elevation: 5,
  },
  exit: { height: 1 },
});
