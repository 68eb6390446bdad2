/*
 * Draws one row of a list, a text with an arrow, and on a press returns the identifier and item it
 * was given without interpreting them.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { createStoreStyles } from '@/theme/storeColors';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { type IconStyle, ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

export interface ZOVListItemProps<Item> {
  text: string;
  /**
   * May be undefined, if the list names no identifying field.
   */
  callBackIdentifier: unknown;
  onItemPress: (identifier: unknown, item: Item) => void;
  item: Item;
  styleProps?: { text?: StyleProp<TextStyle>; arrowIcon?: StyleProp<IconStyle> } | undefined;
}

/**
 * The comma in `<Item,>` marks a type parameter, which TSX would otherwise read as a tag. The
 * touchable carries the label, so the text inside isn't accessible on its own.
 */
export const ZOVListItem = <Item,>({
  text,
  callBackIdentifier,
  onItemPress,
  item,
  styleProps = {},
}: ZOVListItemProps<Item>) => {
  const styles = useStyles();
  return (
    <ZOVTouchable onPress={() => onItemPress(callBackIdentifier, item)} accessibilityLabel={text} style={styles.row}>
      <ZOVText accessible={false} textKey={text} style={[styles.text, styleProps.text]} />
      <ZOVIcon name="chevron-right" size={30} style={[styles.arrow, styleProps.arrowIcon]} />
    </ZOVTouchable>
  );
};

/**
 * Yields a hook, so the styles have to be fetched inside the component.
 */
const useStyles = createStoreStyles({
  row: { width: '100%', minHeight: 60, flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  text: { flex: 1, fontSize: 18, fontFamily: '$secondaryFont', color: '$primaryFontColor' },
  arrow: { left: 8, color: '$secondaryAccent' },
});
