/*
 * Wraps ZOVLink in the look shared by the recovery steps, with v4 and style fixed here and not
 * accepted from callers.
 */
import { ZOVLink, type ZOVLinkProps } from '@/components/buttons/ZOVLink';
import { createStyles } from '@/theme/createStyles';

/** Link to an alternative step. */
export const RecoveryLink = (props: Omit<ZOVLinkProps, 'v4' | 'style'>) => (
  <ZOVLink {...props} v4 style={[styles.link, !props.bold && styles.underlined]} />
);

/**
 * Only links that aren't bold get the underline.
 */
const styles = createStyles({
  link: { fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
  underlined: { textDecorationLine: 'underline' },
});
