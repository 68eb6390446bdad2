/*
 * Wraps `ZOVHeader` and puts the logo in its centre unless the caller gives other content.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { images } from '#images';

import { ZOVImage } from '../media/ZOVImage';
import { ZOVHeader, type ZOVHeaderProps } from './ZOVHeader';

/**
 * Makes the content optional. Null also brings up the logo, but `false` leaves the centre empty,
 * because only null and undefined are replaced.
 */
export type ZOVHeaderRuvixProps = Omit<ZOVHeaderProps, 'children'> & { children?: ReactNode };

/** Header with the app's name by default. */
export const ZOVHeaderRuvix = ({ children, ...others }: ZOVHeaderRuvixProps) => (
  <ZOVHeader {...others}>
    {children ?? (
      <ZOVImage source={images.LOGO_TITLE} resizeMode="contain" accessibilityLabel="app-name" style={styles.logo} />
    )}
  </ZOVHeader>
);

const styles = StyleSheet.create({ logo: { width: 190, height: 30 } });
