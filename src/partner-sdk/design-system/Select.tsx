/*
 * Shows the current choice in a field and opens a dialog with the options as radio buttons. The
 * only state held here is whether the dialog is open. A choice goes to the parent through
 * `onSelect`, and the field changes once the parent returns it as `defaultValue`. Each choice is
 * also logged for analytics.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { FieldMessage } from './fields/FieldMessage';
import { FloatingLabel } from './fields/FloatingLabel';
import { Icon } from './icons/Icon';
import { SelectDialog } from './SelectDialog';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable } from './Touchable';

const { backgrounds, dividersBorders, greys, status: colors } = OrbyThemeDefault.colorsOrby;

/**
 * Values must be unique within a list, because they serve as keys and to find the selected option.
 */
interface Option {
  readonly value: string;
  readonly label: string;
}

export interface SelectProps {
  list: readonly Option[];
  /** Selected value. */
  defaultValue?: string | undefined;
  /**
   * Also called when the current option is pressed again.
   */
  onSelect: (value: string) => void;
  onOpen?: (() => void) | undefined;
  /** Label of the field and title of its dialog. */
  label?: string | undefined;
  /**
   * Hides the label only visually; it stays in the accessibility label and as the title of the
   * dialog.
   */
  hideLabel?: boolean | undefined;
  /** Shows 1 while nothing is selected, for quantities. */
  isCount?: boolean | undefined;
  /** False hides the option "Selecione", so that the selection can't be cleared. */
  hasSelect?: boolean | undefined;
  /**
   * Only "error" has an effect: it colours border and background and shows the message.
   */
  status?: string | undefined;
  /** Only shown with the status "error". */
  message?: string | undefined;
}

/**
 * Serves as placeholder in the field and as first row of the dialog. Pressing it passes its value
 * to `onSelect` like any other, and the parent has to take that as no selection.
 */
const none: Option = { value: '', label: 'Selecione' };

/** Field that opens a list of options. Controlled by `defaultValue`. */
export function Select({
  list,
  defaultValue,
  onSelect,
  onOpen,
  label,
  hideLabel = false,
  isCount = false,
  hasSelect = true,
  status,
  message,
}: SelectProps) {
  const [isOpen, setOpen] = useState(false);
  const { trackLogEvent } = useAnalytics();

  // A `defaultValue` that isn't in `list` is treated as no selection.
  const chosen = list.find(({ value }) => value === defaultValue);
  // The "1" for quantities is display only: `onSelect` isn't called for it, so the parent must
  // assume the same default.
  const shown = chosen?.label ?? (isCount ? '1' : none.label);
  const isWrong = status === 'error';
  // Used for the frame and passed to the floating label, so that both have the same background.
  const ground = isWrong ? colors.errorLight : backgrounds.lightDefault;

  const hasLargeText = useHasLargeText();

  const open = () => {
    setOpen(true);
    onOpen?.();
  };
  // The only way to report a selection. Closing the dialog by other means just resets `isOpen` and
  // leaves the choice as it was.
  const choose = (option: Option) => {
    onSelect(option.value);
    setOpen(false);
    // With the label "Tamanho" and the option "M", the last argument is "Tamanho:M": the visible
    // label is logged, not the value.
    trackLogEvent('pdp-produto', 'clique:opcao', `${label}:${option.label}`);
  };

  return (
    <View style={styles.field}>
      {label && !hideLabel ? <FloatingLabel ground={ground}>{label}</FloatingLabel> : null}
      <Touchable
        accessibilityLabel={[label, shown].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        onPress={open}
        style={[
          styles.frame,
          { borderColor: isWrong ? colors.error : dividersBorders.inputBorder, backgroundColor: ground },
        ]}
      >
        <Text
          type="h3"
          numberOfLines={hasLargeText ? undefined : 1}
          colorName={chosen ? 'grey8' : 'grey5'}
          style={styles.shown}
        >
          {shown}
        </Text>
        <Icon source="chevron-down" size={16} color={greys.grey5} />
      </Touchable>
      {isWrong && <FieldMessage status="error">{message}</FieldMessage>}
      <SelectDialog visible={isOpen} titleHeader={label} onClose={() => setOpen(false)}>
        <View role="radiogroup" aria-label={label} style={styles.options}>
          <FlatList
            data={hasSelect ? [none, ...list] : list}
            keyExtractor={({ value }) => value}
            renderItem={({ item }) => {
              // Compares with the option found above rather than with `defaultValue`, so that
              // dialog and field agree when the value isn't in the list.
              const isChosen = item.value === (chosen?.value ?? '');
              return (
                <Touchable
                  accessibilityRole="radio"
                  aria-checked={isChosen}
                  onPress={() => choose(item)}
                  style={styles.option}
                >
                  <Text type="h4" bold={isChosen}>
                    {item.label}
                  </Text>
                </Touchable>
              );
            }}
          />
        </View>
      </SelectDialog>
    </View>
  );
}

/**
 * `options` may shrink, as may the content of the dialog around it. Both are needed for a long
 * list to scroll within the limited height instead of overflowing it.
 */
const styles = StyleSheet.create({
  field: { width: '100%' },
  frame: {
    width: '100%',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 8,
    paddingRight: 15,
    borderWidth: 2,
    borderRadius: 4,
  },
  shown: { flex: 1 },
  options: { flexShrink: 1 },
  option: { paddingVertical: 20 },
});
