/*
 * Gives the store searches of the list and the map one look; the caller's props are spread first,
 * so the placeholder, font limit and icon set here win over them.
 */
import { ZOVContainedInput, type ZOVContainedInputProps } from '@/components/forms/ZOVContainedInput';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

/** Search field for stores. */
export const StoreField = (props: ZOVContainedInputProps) => (
  <ZOVContainedInput
    {...props}
    placeholder="favorite-store:search-input"
    // The whole hint fits at this maximum size.
    maxFontSizeMultiplier={maxFontScale.label}
    rightIcon={<ZOVIcon name="search4" size={20} style={styles.icon} />}
  />
);

const styles = createStyles({ icon: { color: '$leadV2Colors' } });
