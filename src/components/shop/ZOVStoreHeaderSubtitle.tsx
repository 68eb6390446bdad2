/*
 * Lays out one row with a title area on the left and an optional filter button on the right. The
 * left side is a single title, an empty spacer or the breadcrumbs, in that order of precedence.
 * Props that the bar doesn't use itself are gathered in `trail` and handed to the breadcrumbs.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { createStoreStyles } from '@/theme/storeColors';

import { ZOVText } from '../text/ZOVText';
import { ZOVBreadcrumbs, type ZOVBreadcrumbsProps } from './ZOVBreadcrumbs';
import { ZOVStoreHeaderFilter } from './ZOVStoreHeaderFilter';

/**
 * `history` stays required even when a single title replaces the breadcrumbs.
 */
interface Props extends ZOVBreadcrumbsProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly filterStyle?: StyleProp<TextStyle>;
  /** Null hides the filter button beside a `singleTitle`. */
  readonly onFilterPress?: (() => void) | null;
  /** Text key or text of a title that replaces the breadcrumbs. */
  readonly singleTitle?: string;
  /**
   * Hides the button whatever the title or handler.
   */
  readonly hideFilterButton?: boolean;
  /**
   * Has no effect beside a `singleTitle`. The spacer left in their place keeps the filter button
   * on the right.
   */
  readonly hideBreadcrumbs?: boolean;
}

/**
 * Replaces only an undefined handler; null gets through and keeps its own meaning.
 */
const ignore = () => {};

/** Bar above a product list, with breadcrumbs and the filter button. */
export function ZOVStoreHeaderSubtitle({
  style,
  filterStyle,
  onFilterPress = ignore,
  singleTitle = '',
  hideFilterButton = false,
  hideBreadcrumbs = false,
  ...trail
}: Props) {
  const styles = useStyles();
  // Null hides the button only together with a title: 'Ofertas' with null shows none, while
  // breadcrumbs with null keep it, and the optional call makes its press do nothing.
  const isFilterShown = !hideFilterButton && !(singleTitle && onFilterPress === null);
  return (
    <View style={[styles.bar, style]}>
      {singleTitle ? (
        <ZOVText
          v4
          bold
          accessibilityRole="header"
          isPageTitle
          numberOfLines={1}
          textKey={singleTitle}
          style={[styles.title, trail.textStyle]}
        />
      ) : hideBreadcrumbs ? (
        <View style={styles.title} />
      ) : (
        <ZOVBreadcrumbs {...trail} />
      )}
      {isFilterShown && <ZOVStoreHeaderFilter onPress={() => onFilterPress?.()} style={filterStyle} />}
    </View>
  );
}

/**
 * `zIndex` keeps the bar's shadow above the list that follows it.
 */
const useStyles = createStoreStyles({
  bar: {
    zIndex: 1,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.08)',
  },
  title: { flex: 1, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
});
