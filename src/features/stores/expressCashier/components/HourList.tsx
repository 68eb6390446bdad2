/*
 * Draws a vertical list of hours in which one can be selected, and reports each press to its
 * parent, which holds the selection. A pressed row hands back its own hour, or undefined if it was
 * already the selected one. The selected row is drawn by a separate component that grows when it
 * mounts, so the animation runs each time the selection moves to another row.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, FlatList, Platform, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

/**
 * The selected text grows from 24 to 24 × 1.7 = 40.8 points, before font scaling, and has to fit
 * the row's height of 64.
 */
const CHOSEN_SCALE = 1.7;
const GROWING_MS = 400;
/** Overshoots before it settles. */
const easing = Easing.bezier(0.58, 2.04, 1, 1.01);

interface Props {
  /** "HH:mm". */
  readonly hours: readonly string[];
  readonly chosen: string | undefined;
  readonly isLocked: boolean;
  /** Called with undefined when the selected hour is pressed again. */
  readonly onChoose: (hour: string | undefined) => void;
}

/**
 * The hour itself is the key, so the hours must be unique. FlatList needs extraData to draw its
 * rows again when only the selection changes.
 */
export const HourList = ({ hours, chosen, isLocked, onChoose }: Props) => (
  <FlatList
    data={hours}
    extraData={chosen}
    keyExtractor={(hour) => hour}
    showsVerticalScrollIndicator={false}
    renderItem={({ item: hour }) => {
      const isChosen = hour === chosen;
      return (
        <ZOVTouchable
          onPress={() => onChoose(isChosen ? undefined : hour)}
          disabled={isLocked}
          accessibilityLabel={hour}
          accessibilityState={{ selected: isChosen, disabled: isLocked }}
          style={styles.row}
        >
          {isChosen ? <ChosenHour hour={hour} /> : <Hour hour={hour} />}
        </ZOVTouchable>
      );
    }}
    ItemSeparatorComponent={Line}
  />
);

const Line = () => <View style={styles.line} />;

function Hour({ hour, isChosen = false }: { readonly hour: string; readonly isChosen?: boolean }) {
  // "14:30" gives "14" and "30"; without a colon the minutes are an empty string.
  const [hours = '', minutes = ''] = hour.split(':');
  return (
    <View style={styles.hour}>
      {[hours, 'express-cashier:select-time-hour-separator', minutes].map((text, at) => (
        <ZOVText
          // oxlint-disable-next-line react/no-array-index-key -- "12:12" has two parts that are the same
          key={at}
          v4
          semiBold={isChosen}
          accessible={false}
          maxFontSizeMultiplier={maxFontScale.line}
          textKey={text}
          style={[styles.text, isChosen && styles.chosen]}
        />
      ))}
    </View>
  );
}

function ChosenHour({ hour }: { readonly hour: string }) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // With reduced motion the hour takes its final size at once.
    const duration = prefersReducedMotion() ? 0 : GROWING_MS;
    // React Native has no native animation driver on the web.
    const useNativeDriver = Platform.OS !== 'web';
    const growth = Animated.timing(scale, { toValue: CHOSEN_SCALE, duration, easing, useNativeDriver });
    growth.start();
    // Stops the growth if the row is deselected or scrolled away before the animation ends.
    return () => growth.stop();
  }, [scale]);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Hour isChosen hour={hour} />
    </Animated.View>
  );
}

const styles = createStyles({
  // High enough for the selected hour, which is larger.
  row: { height: 64, alignItems: 'center', justifyContent: 'center' },
  line: { height: 1, backgroundColor: '$aluminumV2Colors' },
  hour: { flexDirection: 'row', gap: 4 },
  text: { fontSize: 24, fontVariant: ['tabular-nums'], color: '$secondaryFontColor' },
  chosen: { color: '$secondaryAccent' },
});
