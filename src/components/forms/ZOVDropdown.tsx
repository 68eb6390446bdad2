/*
 * Draws a card that is either collapsed, with the text of the selected option and a chevron, or
 * open, with the option list beside the chevron. The caller owns the selection and receives
 * changes through `onChange`; just the open state lives here. Whether the card may be open is
 * worked out on each render, and an open card that no longer may be closes itself. While loading,
 * a centred loader takes the place of both.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { createStyles, styleText } from '@/theme/createStyles';
import type { ColorName } from '@/theme/styleVariables';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVCard } from '../layout/ZOVCard';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { DropdownList, type DropdownListProps, type DropdownOption } from './DropdownList';

export interface ZOVDropdownProps<Option extends DropdownOption> extends DropdownListProps<Option> {
  /** Text key or text, shown while nothing is selected. */
  placeholder?: string;
  storeColor: ColorName;
  isLoading?: boolean;
  /** Also opens if the selected option is the only one. */
  shouldOpenIfOnlyItemIsSelected?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Card that shows the selected option and expands to a short list. */
export function ZOVDropdown<Option extends DropdownOption>({
  placeholder = '',
  storeColor,
  isLoading = false,
  shouldOpenIfOnlyItemIsSelected = false,
  wrapperStyle,
  testID,
  ...list
}: ZOVDropdownProps<Option>) {
  const [isOpen, setOpen] = useState(false);
  const { options = [], selectedValue, onChange, optionWrapperStyle, optionTextStyle } = list;
  const chosen = options.find(({ value }) => value === selectedValue);
  const text = chosen?.label ?? placeholder;
  // Without the flag, opening takes a selected option and at least one alternative: options A and
  // B with A selected can open, A alone can't, and neither can a `selectedValue` that matches no
  // option. The flag skips these checks.
  const canOpen = shouldOpenIfOnlyItemIsSelected || (!!chosen && options.length > 1);
  // Setting state during render makes React render again at once, before the children. The
  // condition is false on that second pass, so it can't loop.
  if (isOpen && !canOpen) setOpen(false);

  if (isLoading) {
    return (
      <ZOVCard style={[styles.card, styles.loading, wrapperStyle]}>
        <ZOVLoader color={storeColor} style={styles.loader} />
      </ZOVCard>
    );
  }
  const color = canOpen ? storeColor : '$disableItemColor';
  const rowStyle = [styles.row, optionWrapperStyle];
  const chevron = (
    <ZOVIcon
      name={isOpen ? 'chevron-up' : 'chevron-down'}
      size={30}
      color={color.startsWith('$') ? styleText(color) : color}
    />
  );
  // Shared by both states. Just one of the two touchables is mounted at a time, so `testID` is not
  // doubled.
  const toggle = {
    testID,
    disabled: !canOpen,
    onPress: () => setOpen(!isOpen),
    accessibilityLabel: text || 'accessibility:select:role',
    accessibilityState: { expanded: isOpen, disabled: !canOpen },
  };
  return (
    <ZOVCard style={[styles.card, wrapperStyle]}>
      {isOpen ? (
        <>
          <DropdownList
            {...list}
            optionWrapperStyle={rowStyle}
            onChange={(option) => {
              // Closes for whichever option is reported; the new text arrives with the caller's
              // next `selectedValue`.
              setOpen(false);
              onChange(option);
            }}
          />
          <ZOVTouchable {...toggle} style={styles.top}>
            {chevron}
          </ZOVTouchable>
        </>
      ) : (
        <ZOVTouchable {...toggle} style={styles.closed}>
          <View style={[styles.fill, ...rowStyle]}>
            <ZOVText v4 accessible={false} textKey={text} style={optionTextStyle} />
          </View>
          {chevron}
        </ZOVTouchable>
      )}
    </ZOVCard>
  );
}

const styles = createStyles({
  card: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 20 },
  loading: { justifyContent: 'center' },
  loader: { height: 'auto' },
  closed: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  row: { minHeight: 44, justifyContent: 'center' },
  // Same position as in the collapsed card.
  top: { alignSelf: 'flex-start', flexShrink: 1, minHeight: 44, justifyContent: 'center' },
});
