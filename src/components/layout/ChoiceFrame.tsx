import { type StyleProp, View, type ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';

/** Border of a selected card. An overlay, so that selecting doesn't change the layout. */
export const ChoiceFrame = ({ style }: { readonly style: StyleProp<ViewStyle> }) => (
  <View style={[styles.frame, style]} />
);

const styles = createStyles({
  frame: {
    position: 'absolute',
    inset: 0,
    borderWidth: 1,
    borderRadius: '$defaultBorderRadiusV2Borders',
    pointerEvents: 'none',
  },
});
