/*
 * Draws the empty state of a product list: an icon on a round disc, a text and a link to the
 * previous screen. `EmptyListPicture` is exported to be usable alone, and the full component
 * places it above the text. Both take their styles from the shared `useStyles` hook, while the
 * colour of the link comes from the department's palette during render.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { goBack } from '@/core/navigation/navigate';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { brandSelect } from '@/environments/brand';
import { styleText } from '@/theme/createStyles';
import { toIconName } from '@/theme/icons/iconList';
import { createStoreStyles } from '@/theme/storeColors';

/**
 * Worked out once when the module loads and not per render, since it depends on the brand and on
 * nothing in the component.
 */
const ICON = toIconName(brandSelect({ ru: 'empty-ecom-warning', ke: 'alert' }));

/** The picture of an empty list. */
export const EmptyListPicture = () => {
  const styles = useStyles();
  return (
    <View style={styles.disc}>
      <ZOVIcon name={ICON} size={75} color={styleText('$whiteIconColor')} />
    </View>
  );
};

/** Empty state of a product list. Another delivery option may have products. */
export function ZOVProductListEmpty({
  styleProps,
  text = 'products-list:product-list-empty:description',
}: {
  /**
   * Applied after the page's own style, so the caller's values win. `ZOVProductList` passes its
   * side margins of 16 this way.
   */
  readonly styleProps?: StyleProp<ViewStyle>;
  readonly text?: TextKey;
}) {
  const styles = useStyles();
  // The palette gives the name of a style variable, which `styleText` resolves below. It is added
  // inline because the fixed styles can't know the department.
  const { primaryColor } = useDepartmentPalette();
  // The touchable carries the role and the label, and the text in it is not accessible by itself,
  // so a screen reader meets one link instead of a link and a text.
  return (
    <View style={[styles.page, styleProps]}>
      <EmptyListPicture />
      <ZOVText v4 center textKey={text} style={styles.text} />
      <ZOVTouchable onPress={goBack} accessibilityRole="link" accessibilityLabel="common:goback" style={styles.back}>
        <ZOVText
          v4
          semiBold
          accessible={false}
          textKey="common:goback"
          style={[styles.backText, { color: styleText(primaryColor) }]}
        />
      </ZOVTouchable>
    </View>
  );
}

/**
 * A `borderRadius` of 60 is half of 120 and makes the disc a circle. The link's text starts 24
 * below because a line of 20 centred in 44 leaves 12 above it, plus the margin of 12; changing one
 * of these numbers moves the text.
 */
const useStyles = createStoreStyles({
  page: { alignItems: 'center', paddingTop: 24 },
  disc: {
    width: 120,
    height: 120,
    borderRadius: 60,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primaryColorV2Colors',
  },
  text: { marginTop: 24, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  // The touch target is higher than the text, which therefore starts 24 below.
  back: { minWidth: 88, height: 44, marginTop: 12, alignItems: 'center', justifyContent: 'center' },
  backText: { fontSize: 14, lineHeight: 20, textDecorationLine: 'underline' },
});
