import { type StyleProp, View, type ViewStyle } from 'react-native';

import { sheet } from '@/theme/sheet';

/** The border of a selected card, as an overlay: selecting changes no layout. */
export const ChoiceFrame = ({ style }: { readonly style: StyleProp<ViewStyle> }) => (
  <View style={[styles.frame, style]} />
);

const styles = sheet({
  frame: {
    position: 'absolute',
    inset: 0,
    borderWidth: 1,
    borderRadius: '$defaultBorderRadiusV2Borders',
    pointerEvents: 'none',
  },
});
