/*
 * Shows an optional title and below it pairs of key and value, each pair in its own box. Titles,
 * keys and values go to `ZOVText` as text keys.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVText } from '../text/ZOVText';

export interface ZOVKeyValueListProps {
  /**
   * Two pairs may share a key or a value but not both, as the two together form the React key.
   */
  data: readonly { readonly key: string; readonly value: string }[];
  /**
   * An empty title is left out like a missing one.
   */
  title?: string | undefined;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Replaces the style of the white box around each pair. */
  itemContainerStyle?: StyleProp<ViewStyle>;
  /** Added to all pairs except the first. */
  itemSeparatorStyle?: StyleProp<ViewStyle>;
  itemKeyStyle?: StyleProp<TextStyle>;
  itemValueStyle?: StyleProp<TextStyle>;
}

/**
 * The default box style refers to `styles` further down, which works because it is read only when
 * the component renders.
 */
export const ZOVKeyValueList = ({
  data,
  title,
  titleStyle,
  containerStyle,
  itemContainerStyle = styles.item,
  itemSeparatorStyle,
  itemKeyStyle,
  itemValueStyle,
}: ZOVKeyValueListProps) => (
  <View style={containerStyle}>
    {!!title && <ZOVText semiBold textKey={title} style={titleStyle} />}
    {data.map(({ key, value }, at) => (
      <View key={`${key} ${value}`} style={[itemContainerStyle, at > 0 && itemSeparatorStyle]}>
        <ZOVText textKey={key} style={itemKeyStyle} />
        <ZOVText textKey={value} style={itemValueStyle} />
      </View>
    ))}
  </View>
);

const styles = createStyles({
  item: { flexGrow: 1, marginBottom: 8, padding: 16, borderRadius: 4, backgroundColor: '$secondaryBackgroundColor' },
});
