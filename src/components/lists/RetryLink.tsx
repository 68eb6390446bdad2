import { ZOVLink } from '@/components/buttons/ZOVLink';
import { sheet, styleText } from '@/theme/sheet';

interface Props {
  readonly onPress: () => void;
  /** A style variable. */
  readonly color?: string;
}

/** Ends a list whose next part could not be loaded. */
export const RetryLink = ({ onPress, color = '$primaryColorV2Colors' }: Props) => (
  <ZOVLink v4 semiBold text="common:try-again" onPress={onPress} style={[styles.text, { color: styleText(color) }]} />
);

const styles = sheet({ text: { padding: 12, textAlign: 'center', fontSize: 14, lineHeight: 20 } });
