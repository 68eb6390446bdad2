/*
 * Turns a route's list of buttons into square cells, each with a custom component or a touchable
 * icon; a missing list renders nothing. The presence of the `component` key decides, so an icon
 * button must not carry that key, not even as undefined.
 */
import { View } from 'react-native';

import { createStyles, styleText } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { RenderProp } from './RenderProp';
import type { TopBarButton } from './ScreenParams';

/** Buttons at the right end of a top bar. */
export const TopBarButtons = ({ buttons }: { buttons: readonly TopBarButton[] | undefined }) =>
  buttons?.map((button, at) => (
    // The order of a bar's buttons never changes.
    // oxlint-disable-next-line react/no-array-index-key
    <View key={at} style={styles.cell}>
      {'component' in button ? (
        <RenderProp by={button.component} />
      ) : (
        <ZOVTouchable
          onPress={button.onPress}
          accessibilityLabel={button.accessibilityLabel}
          testID={button.testID}
          style={styles.cell}
        >
          <ZOVIcon name={button.icon} size={button.iconSize} color={button.color ?? styleText('$topBar.textColor')} />
        </ZOVTouchable>
      )}
    </View>
  ));

/**
 * Serves both the outer box and the touchable, so the whole square reacts to a press.
 */
const styles = createStyles({ cell: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' } });
