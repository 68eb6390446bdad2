import { useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

/** As tall as its content, up to the available height. Longer content scrolls, also with the keyboard. */
export function ScrollArea({ style, ...others }: ScrollViewProps) {
  const [room, setRoom] = useState(0);
  const [needed, setNeeded] = useState(0);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...others}
      tabIndex={needed > room + 1 ? 0 : undefined}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_width, height) => setNeeded(height)}
      style={[styles.area, style]}
    />
  );
}

const styles = StyleSheet.create({ area: { flexGrow: 0, flexShrink: 1 } });
