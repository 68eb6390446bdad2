import { View } from 'react-native';

import { ZOVActionButton } from '@/components/buttons/ZOVActionButton';
import type { ShortcutConfig } from '@/core/shop/shortcut';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles, styleText } from '@/theme/createStyles';

/** Row of shortcuts on a shop's home. With large text, two stand side by side. */
export function ActionButtonSection({ buttons }: { readonly buttons: readonly ShortcutConfig[] }) {
  const hasLargeText = useHasLargeText();
  return (
    <View style={[styles.row, hasLargeText && styles.wrapped]}>
      {buttons.map(({ title, iconName, iconColor, buttonColor, onPress }, index) => (
        <View key={title} style={[styles.cell, index > 0 && styles.next, hasLargeText && styles.half]}>
          <ZOVActionButton
            title={title}
            iconName={iconName}
            iconStyle={[styles.icon, iconColor && { color: styleText(iconColor) }]}
            textStyle={styles.title}
            buttonColor={styleText(buttonColor)}
            onPress={onPress}
          />
        </View>
      ))}
    </View>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '$aluminumV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  wrapped: { flexWrap: 'wrap' },
  half: { flexBasis: '40%' },
  cell: { flex: 1, paddingVertical: 12 },
  next: { borderLeftWidth: 1, borderLeftColor: '$aluminumV2Colors' },
  icon: { fontSize: 42 },
  title: { fontSize: 14, lineHeight: 16, fontFamily: '$primaryFontMediumV2Fonts', color: '$graphiteV2Colors' },
});
