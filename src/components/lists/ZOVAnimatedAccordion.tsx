import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, View } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';
import { sheet, styleText } from '@/theme/sheet';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVAccordionItemBody } from './ZOVAccordionItemBody';

export interface ZOVAnimatedAccordionProps {
  header: ReactNode;
  children: ReactNode;
  showAnimatedIcon?: boolean;
  testID?: string;
}

const TURN_MS = 250;

/** A section that is open at first and closes by itself. */
export function ZOVAnimatedAccordion({ header, children, showAnimatedIcon = true, testID }: ZOVAnimatedAccordionProps) {
  const [isOpen, setOpen] = useState(true);
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(turn, {
      toValue: isOpen ? 0 : 1,
      duration: prefersReducedMotion() ? 0 : TURN_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start();
    return () => animation.stop();
  }, [turn, isOpen]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-90deg'] });

  return (
    <View style={styles.section}>
      <ZOVTouchable
        onPress={() => setOpen(!isOpen)}
        // The header's own texts name it.
        role="button"
        aria-expanded={isOpen}
        testID={testID}
        style={styles.header}
      >
        <View style={styles.title}>{header}</View>
        {showAnimatedIcon && (
          <View style={styles.iconBox}>
            <Animated.View style={{ transform: [{ rotate }] }}>
              <ZOVIcon name="chevron-down" size={30} color={styleText('$primaryFontColor')} />
            </Animated.View>
          </View>
        )}
      </ZOVTouchable>
      <ZOVAccordionItemBody collapsed={!isOpen}>{children}</ZOVAccordionItemBody>
    </View>
  );
}

const styles = sheet({
  section: { borderBottomWidth: 1, borderColor: '$backgroundColor' },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: { flex: 1 },
  iconBox: { width: 24, alignItems: 'flex-end' },
});
