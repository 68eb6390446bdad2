import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { styleText } from '@/theme/sheet';
import { storeSheet } from '@/theme/storeColors';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { ZOVBreadcrumbs, type ZOVBreadcrumbsProps } from './ZOVBreadcrumbs';

interface Props extends ZOVBreadcrumbsProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly filterStyle?: StyleProp<TextStyle>;
  /** Null hides the filter button beside a `singleTitle`. */
  readonly onFilterPress?: (() => void) | null;
  /** Text key of a title that replaces the breadcrumbs. */
  readonly singleTitle?: string;
  readonly hideFilterButton?: boolean;
  readonly hideBreadcrumbs?: boolean;
}

const FILTER = 'zovstoreheadersubtitle:filter';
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
  const isFilterShown = !hideFilterButton && !(singleTitle && onFilterPress === null);
  return (
    <View style={[styles.bar, style]}>
      {singleTitle ? (
        <ZOVText v4 bold numberOfLines={1} textKey={singleTitle} style={[styles.title, trail.textStyle]} />
      ) : hideBreadcrumbs ? (
        <View style={styles.title} />
      ) : (
        <ZOVBreadcrumbs {...trail} />
      )}
      {isFilterShown && (
        <ZOVTouchable onPress={() => onFilterPress?.()} accessibilityLabel={FILTER} style={styles.filter}>
          <LinearGradient
            colors={['rgba(255, 255, 255, 0)', styleText('$secondaryBackgroundColor') as '#fff']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.fade}
          />
          <ZOVIcon name="icon-filter" size={18} style={[styles.colour, filterStyle as ViewStyle]} />
          <ZOVText v4 semiBold accessible={false} textKey={FILTER} style={[styles.text, styles.colour, filterStyle]} />
        </ZOVTouchable>
      )}
    </View>
  );
}

const useStyles = storeSheet({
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
  filter: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  // Fades out long breadcrumbs in front of the button.
  fade: { position: 'absolute', top: 0, bottom: 0, left: -16, width: 16, pointerEvents: 'none' },
  text: { fontSize: 14, lineHeight: 20 },
  colour: { color: '$ecommercePrimaryColor' },
});
