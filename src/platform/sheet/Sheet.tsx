import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  Dimensions,
  type HostInstance,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { moveFocus, onEscape } from './escape';
import { createSheetMoves } from './sheetMoves';

export interface SheetHandle {
  open(): void;
  close(): void;
}

interface Props {
  readonly ref?: Ref<SheetHandle>;
  /**
   * Renders the part that stays visible when closed, which is also the drag handle. `position` runs from 0 (open) to 1
   * (closed).
   */
  readonly renderHead: (position: Animated.Value) => ReactNode;
  readonly headHeight: number;
  /** Distance between the top of the screen and the open sheet. */
  readonly top?: number;
  readonly onMove: () => void;
  readonly onRest: (isOpen: boolean) => void;
  readonly style?: StyleProp<ViewStyle>;
  /** Mounted when the sheet first opens. */
  readonly children: ReactNode;
}

/**
 * A bottom sheet over a screen: closed, only its head is visible. Opens and closes by dragging it, or by `ref`. Escape
 * closes it.
 */
export function Sheet({ ref, renderHead, headHeight, top = 0, onMove, onRest, style, children }: Props) {
  const [height, setHeight] = useState(() => Dimensions.get('window').height);
  const [isClosed, setIsClosed] = useState(true);
  const [wasOpened, setWasOpened] = useState(false);
  const distance = Math.max(1, height - top - headHeight);

  const head = useRef<HostInstance>(null);
  const body = useRef<HostInstance>(null);

  const [moves] = useState(createSheetMoves);
  useEffect(() =>
    moves.configure({
      distance,
      onMove() {
        setIsClosed(false);
        setWasOpened(true);
        onMove();
      },
      onRest(isOpen) {
        if (!isOpen) moveFocus(body.current, head.current);
        setIsClosed(!isOpen);
        onRest(isOpen);
      },
    }),
  );
  useImperativeHandle(ref, () => ({ open: moves.open, close: moves.close }), [moves]);

  useEffect(() => (isClosed ? undefined : onEscape(moves.close)), [isClosed, moves]);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height > 0) setHeight(nativeEvent.layout.height);
  };
  const translateY = Animated.multiply(moves.position, distance);
  return (
    <View style={styles.layer} onLayout={measure}>
      <Animated.View style={[styles.sheet, style, { top, transform: [{ translateY }] }]}>
        <View ref={head} {...moves.panHandlers}>
          {renderHead(moves.position)}
        </View>
        {/* Hidden instead of unmounted, which keeps its state. */}
        <View ref={body} style={isClosed ? styles.hidden : styles.body}>
          {wasOpened && children}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none', zIndex: 1001, elevation: 1001 },
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  // Lets the head's overhanging parts cover the body.
  head: { zIndex: 1 },
  body: { flex: 1 },
  hidden: { display: 'none' },
});
