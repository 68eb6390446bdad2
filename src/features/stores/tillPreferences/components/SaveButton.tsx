/*
 * Draws the save button in a band that keeps clear of the phone's bottom inset. It takes no props:
 * the store tells it whether to appear, whether there is anything to save and whether a save is
 * running. A press just dispatches `saveUserPreferences`, and the saga does the rest.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { saveUserPreferences } from '../actions';
import { selectHasChanges, selectPreferences } from '../selectors';

/** Shown at the bottom of the screen once the questions are loaded. */
export function SaveButton() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { preferencesLoading, isSaving } = useAppSelector(selectPreferences);
  // Compares with the saved answers, so changing an answer and then changing it back disables the
  // button again.
  const hasChanges = useAppSelector(selectHasChanges);
  if (preferencesLoading) return null;
  // `paddingBottom` overrides the band's general padding at the bottom: an inset of 34 gives 50,
  // no inset gives 16.
  return (
    <View style={[styles.band, { paddingBottom: 16 + bottom }]}>
      <ZOVButton
        large
        text="preferences:save"
        onPress={() => dispatch(saveUserPreferences())}
        disabled={!hasChanges}
        loading={isSaving}
        containerStyle={styles.button}
        testID="buttonSave"
      />
    </View>
  );
}

const styles = createStyles({
  band: {
    padding: PAGE_MARGIN,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  button: { width: '100%', maxWidth: 560, alignSelf: 'center', margin: 0 },
});
