import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { colors } from './colors';
import { Images } from './images/Images';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable } from './Touchable';

const { greys } = OrbyThemeDefault.colorsOrby;

export interface SelectListProps<Choice extends { selected?: boolean }> {
  /**
   * The initial selection comes from the `selected` flags. The items themselves are never
   * modified.
   */
  items: readonly Choice[];
  /** Names of the fields that hold a choice's key and its label. */
  id: keyof Choice & string;
  name: keyof Choice & string;
  /** Allows several selected choices. */
  multiSelect?: boolean | undefined;
  disableSelectAll?: boolean | undefined;
  /** Called with the choice as it was before the press. */
  onChangeText?: ((choice: Choice) => void) | undefined;
  styleContainerEachItem?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testIdOrigin?: string | undefined;
  accessibilityLabel?: string | undefined;
}

/** List of choices. Holds the selection until `items` changes. */
export function SelectList<Choice extends { selected?: boolean }>({
  items,
  id,
  name,
  multiSelect = true,
  disableSelectAll = false,
  onChangeText,
  styleContainerEachItem = styles.row,
  textStyle,
  style,
  testIdOrigin = '',
  accessibilityLabel,
}: SelectListProps<Choice>) {
  // Compares the content, since parents often create equal items on each render.
  const content = JSON.stringify(items);
  // Holds the choices together with the serialized items from which they stem.
  const [held, setHeld] = useState({ content, choices: items });
  // Runs during rendering, so React renders again with the new choices before anything outdated
  // appears. Storing the new content makes the next comparison equal.
  if (held.content !== content) setHeld({ content, choices: items });
  const { choices } = held;
  // Keeps the current content, so that a changed selection isn't mistaken for new items and reset.
  const updateChoices = (changed: readonly Choice[]) => setHeld({ content, choices: changed });

  // With `multiSelect` false, A selected and B pressed, A becomes false and B true. With
  // `multiSelect` true, A stays selected as well.
  const press = (pressed: Choice) => {
    updateChoices(
      choices.map((choice) => {
        // Toggles in both modes, so pressing the selected choice clears it even in a single
        // selection. Keys must be unique, or all choices with the same key would change together.
        if (choice[id] === pressed[id]) return { ...choice, selected: !choice.selected };
        return multiSelect ? choice : { ...choice, selected: false };
      }),
    );
    // A `selected` of false passed here therefore means that the choice has just been selected.
    onChangeText?.(pressed);
  };
  const areAll = !choices.some(({ selected }) => selected);

  return (
    <View role={multiSelect ? 'group' : 'radiogroup'} aria-label={accessibilityLabel} style={style}>
      <ScrollView showsVerticalScrollIndicator={false}>
        {!disableSelectAll && (
          <View style={styleContainerEachItem}>
            <Touchable
              accessibilityRole="checkbox"
              aria-checked={areAll}
              accessibilityLabel="Filtrar por todos os parceiros"
              onPress={() => updateChoices(choices.map((choice) => ({ ...choice, selected: false })))}
              style={styles.choice}
            >
              <Text bold={areAll} style={styles.text}>{`Todos (${choices.length})`}</Text>
              {areAll && <Images.checkGreen width={24} height={24} />}
            </Touchable>
          </View>
        )}
        {choices.map((choice) => (
          <View key={String(choice[id])} style={styleContainerEachItem}>
            <Touchable
              accessibilityRole={multiSelect ? 'checkbox' : 'radio'}
              aria-checked={!!choice.selected}
              testID={`${testIdOrigin} ${String(choice[name])}`}
              onPress={() => press(choice)}
              style={styles.choice}
            >
              <Text bold={choice.selected} style={[styles.text, textStyle]}>
                {String(choice[name])}
              </Text>
              {choice.selected ? <Images.checkGreen width={24} height={24} /> : <View style={styles.ring} />}
            </Touchable>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The ring takes up 24 with its margins, 2 + 20 + 2, the same as the check mark, so a row doesn't
 * shift when its choice changes.
 */
const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 56, borderTopWidth: 1, borderColor: greys.grey1 },
  choice: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  ring: { width: 20, height: 20, margin: 2, borderWidth: 2, borderRadius: 10, borderColor: greys.grey3 },
  text: { flexShrink: 1, fontSize: 16, color: colors.darkGrey },
});
