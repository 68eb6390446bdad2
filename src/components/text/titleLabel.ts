import { Platform } from 'react-native';

import { getText } from '@/core/getText';

/** Returns the accessibility label of a title. It names the role on phones only, since browsers announce it. */
export const titleLabel = (title: string, separator = '.') =>
  Platform.OS === 'web' ? title : `${title}${separator}${getText('accessibility:title:role')}`;
