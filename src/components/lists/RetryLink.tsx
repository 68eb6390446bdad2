import { ZOVLink } from '@/components/buttons/ZOVLink';
import { createStyles, styleText } from '@/theme/createStyles';
import type { ColorName } from '@/theme/styleVariables';

interface Props {
  readonly onPress: () => void;
  readonly color?: ColorName;
}

/** Shown at the end of a list whose next page failed to load. */
export const RetryLink = ({ onPress, color = '$primaryColorV2Colors' }: Props) => (
  <ZOVLink v4 semiBold text="common:try-again" onPress={onPress} style={[styles.text, { color: styleText(color) }]} />
);

const styles = createStyles({ text: { padding: 12, textAlign: 'center', fontSize: 14, lineHeight: 20 } });
