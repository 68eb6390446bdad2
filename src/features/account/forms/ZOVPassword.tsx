/*
 * Wraps a text input and adds a button that switches between dots and readable text. The input
 * component can be replaced, which lets a caller add decoration while the switching stays here.
 */
import { type ComponentType, useState } from 'react';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVTextFormInput, type ZOVTextFormInputProps } from '@/components/forms/ZOVTextFormInput';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { createStyles } from '@/theme/createStyles';

interface Props extends ZOVTextFormInputProps {
  /** Component that renders the field. */
  readonly Input?: ComponentType<ZOVTextFormInputProps>;
}

/** Password field with a button to show its content. */
export function ZOVPassword({ Input = ZOVTextFormInput, ...others }: Props) {
  // Belongs to this one field, so two password fields on a screen are shown and hidden
  // independently. A newly mounted field starts hidden.
  const [isHidden, setHidden] = useState(true);
  // Props after the spread win: a caller can't override `secureTextEntry`, `autoCapitalize` or
  // `right`. Only `inputStyle` is merged, with the caller's style last.
  return (
    <Input
      {...others}
      autoCapitalize="none"
      secureTextEntry={isHidden}
      inputStyle={[isHidden && styles.dots, others.inputStyle]}
      right={
        <ZOVTouchable
          onPress={() => setHidden(!isHidden)}
          accessibilityLabel={isHidden ? 'accessibility:enable:view:password' : 'accessibility:disable:view:password'}
          style={styles.eye}
        >
          <ZOVIcon name={isHidden ? 'visibility' : 'visibility_off'} style={styles.icon} />
        </ZOVTouchable>
      }
    />
  );
}

const styles = createStyles({
  // The dots of the regular font are too small to be counted.
  dots: { fontFamily: '$primaryFontBlackV2Fonts', letterSpacing: 2 },
  eye: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$darkGrayV2Colors' },
});
