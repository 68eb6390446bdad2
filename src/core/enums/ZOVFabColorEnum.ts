import { styleText } from '@/theme/createStyles';

/** Colours of the floating button. Getters, since the theme is built after this file has loaded. */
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
