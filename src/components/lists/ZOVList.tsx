/*
 * Shows records as a scrolling column of links with a line between neighbours. It picks the text
 * and the identifier of each record by field name and passes them with the record to a list item,
 * which reports the press. All rows are mounted at once.
 */
import { type ComponentType, Fragment } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';
import { textCapitalize } from '@/utils/texts';

import { ZOVListItem, type ZOVListItemProps } from './ZOVListItem';

/**
 * `onItemPress` and `styleProps` aren't read here but reach the items through the rest props.
 */
export interface ZOVListProps<Item extends object> extends Pick<ZOVListItemProps<Item>, 'onItemPress' | 'styleProps'> {
  data: readonly Item[];
  /** Name of the displayed field. */
  itemKey: keyof Item & string;
  /** Name of the field that identifies the pressed item in `onItemPress`. */
  callbackIdentifierKey?: keyof Item & string;
  /**
   * Changes just the displayed text, not the identifier or the item.
   */
  capitalize?: boolean;
  style?: StyleProp<ViewStyle>;
  EmptyComponent?: ComponentType;
}

/** Short list of links. */
export const ZOVList = <Item extends object>({
  data,
  itemKey,
  callbackIdentifierKey,
  capitalize = false,
  style,
  EmptyComponent,
  ...item
}: ZOVListProps<Item>) => (
  <ScrollView
    nestedScrollEnabled
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="always"
    style={[styles.list, style]}
  >
    {data.length === 0 && EmptyComponent && <EmptyComponent />}
    {data.map((entry, index) => {
      // A null or undefined field becomes an empty text, not the word "null".
      const text = String(entry[itemKey] ?? '');
      return (
        <Fragment key={`${index}_list`}>
          {index > 0 && <View style={styles.line} />}
          <ZOVListItem
            {...item}
            item={entry}
            text={capitalize ? textCapitalize(text) : text}
            callBackIdentifier={callbackIdentifierKey && entry[callbackIdentifierKey]}
          />
        </Fragment>
      );
    })}
  </ScrollView>
);

/**
 * A `ScrollView` grows by default; `flexGrow: 0` keeps a short list at its own height.
 */
const styles = createStyles({
  list: { flexGrow: 0 },
  line: { height: 1, backgroundColor: '$lightLineSeparator' },
});
