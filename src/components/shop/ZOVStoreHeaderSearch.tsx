/*
 * Shows the current search term, or a placeholder, in a box styled like an input. Nothing can be
 * typed here: the whole box is one touchable that calls `onPress`. The same text is drawn and used
 * as the accessibility label, so the inner text is hidden from accessibility.
 */
import { Platform } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStoreStyles, useStoreText } from '@/theme/storeColors';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

interface Props {
  readonly onPress?: () => void;
  /**
   * An empty string counts as no term.
   */
  readonly searchTerm?: string | undefined;
  /** Text key or text shown without a term. */
  readonly searchBarPlaceHolder?: string;
}

/**
 * Kept outside the component so that the default handler is the same function on every render.
 */
const ignore = () => {};

/** Looks like a search field and opens the search. */
export const ZOVStoreHeaderSearch = ({
  onPress = ignore,
  searchTerm,
  searchBarPlaceHolder = 'store:home:searchbar',
}: Props) => {
  // `||` rather than `??`, so that an empty term also gives way to the placeholder: '' shows the
  // placeholder, 'café' shows 'café'.
  const text = searchTerm || searchBarPlaceHolder;
  const styles = useStyles();
  return (
    <ZOVTouchable
      onPress={onPress}
      accessibilityLabel={text}
      activeOpacity={0.8}
      testID="checkout:home:input:search"
      style={[styles.bar, Platform.OS === 'android' && styles.fill]}
    >
      <ZOVIcon name="search" size={20} color={useStoreText('$ecommercePrimaryColor')} />
      <ZOVText
        v4
        numberOfLines={1}
        maxFontSizeMultiplier={maxFontScale.label}
        accessible={false}
        textKey={text}
        style={styles.text}
      />
    </ZOVTouchable>
  );
};

/**
 * On Android, `fill` is added to `bar`: the box grows along its parent's main axis and doesn't
 * shrink, and `maxHeight` keeps it at 36 if that axis is vertical.
 */
const useStyles = createStoreStyles({
  bar: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: '$defaultBorderRadius',
    borderColor: '$ecommercePrimaryColor',
    backgroundColor: '$secondaryBackgroundColor',
  },
  fill: { flexGrow: 1, flexShrink: 0, maxHeight: 36 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
