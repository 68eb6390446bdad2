/*
 * Draws a square box with a check mark and a short message, either floating low on the page or
 * centred over a dimmed one. It holds no state or timer, so how long it shows is up to the parent.
 * The box has the status role, so screen readers can announce it without moving the focus.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '../design-system/icons/Icon';
import { getFixedTextStyle } from '../design-system/letters';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';

const { backgrounds, overley, status } = OrbyThemeDefault.colorsOrby;

interface CopyToastProps {
  /** Centres the message and dims the page. */
  readonly isOverPage?: boolean | undefined;
}

/** Confirmation after copying. The parent unmounts it. */
export const CopyToast = ({ isOverPage = false }: CopyToastProps) => (
  <View style={isOverPage ? styles.page : styles.layer}>
    <View role="status" style={styles.box}>
      <Icon source="check-circle" size={50} color={status.success} />
      <Text colorName="grey5" style={styles.text}>
        Copiado
      </Text>
    </View>
  </View>
);

/**
 * `layer` lets touches through to the page below. `page` covers everything and doesn't, so the
 * page can't be used while it shows.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: '70%', width: '100%', alignItems: 'center', pointerEvents: 'none' },
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: overley.dark,
  },
  box: {
    width: 184,
    height: 184,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: backgrounds.lightDefault,
  },
  text: { ...getFixedTextStyle('h4'), marginTop: 14 },
});
