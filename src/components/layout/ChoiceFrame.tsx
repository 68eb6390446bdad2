import { type StyleProp, View, type ViewStyle } from 'react-native';

import { sheet } from '@/theme/sheet';

/** The line round a chosen card. It lies over the card, so that nothing jumps. */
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
