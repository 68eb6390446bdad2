import { styleText } from '@/theme/sheet';

/** Colours of the floating button: the theme's own, so they are read when used. */
export const ZOVFabColorEnum = {
  get GREEN() {
    return styleText('$primaryColor');
  },
  get BLUE() {
    return styleText('$secondaryColor');
  },
  get GRAY() {
    return styleText('$uncheckedRadioBorderColor');
  },
};
