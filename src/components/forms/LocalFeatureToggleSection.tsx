/*
 * Shows a link that opens a sheet with two switches, or nothing when the build setting is off. The
 * switches take effect at different times: one edits a local draft that goes to its service when
 * the sheet closes, the other calls its hook's function on each press.
 */
import { useState } from 'react';
import { View } from 'react-native';

import settings from '#settings';
import { ZOVLink } from '@/components/buttons/ZOVLink';
import { useLocalFeatureToggle } from '@/components/hooks/useLocalFeatureToggle';
import { ZOVFloatingModal } from '@/components/popups/ZOVFloatingModal';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { OMSToggleService } from '@/core/toggles/OMSToggleService';
import { createStyles } from '@/theme/createStyles';

import { ZOVCheckBox } from './ZOVCheckBox';

/** Developer switches, in builds that have them. */
export const LocalFeatureToggleSection = () => (settings.LOCAL_FEATURE_TOGGLE_ENABLED ? <Toggles /> : null);

/**
 * Separate from the exported component so that its hooks run only in builds with the setting.
 */
function Toggles() {
  const [isOpen, setIsOpen] = useState(false);
  // Applied when the sheet closes.
  const [isOmsActive, setIsOmsActive] = useState(OMSToggleService.isActive);
  const [isNewHomeActive, flipNewHome] = useLocalFeatureToggle(ZOVStorageEnum.IS_NEW_HOME_ACTIVE);

  // Runs however the sheet is dismissed and passes on the draft even if it is unchanged, so the
  // sheet has no way to cancel. It closes without waiting for the update.
  const close = () => {
    void OMSToggleService.updateValue(isOmsActive);
    setIsOpen(false);
  };
  return (
    <>
      <ZOVLink text="common:env-config" onPress={() => setIsOpen(true)} />
      <ZOVFloatingModal isFloatingModalVisible={isOpen} hideFloatingModal={close} title="common:env-config">
        <Toggle label="common:toggle-oms" isOn={isOmsActive} onPress={() => setIsOmsActive(!isOmsActive)} />
        <Toggle label="common:toggle-new-home" isOn={isNewHomeActive} onPress={flipNewHome} />
      </ZOVFloatingModal>
    </>
  );
}

interface ToggleProps {
  readonly label: string;
  readonly isOn: boolean;
  readonly onPress: () => void;
}

/**
 * Only the box reacts to a press, as the row and the text have no handler. The box also carries
 * the label for screen readers.
 */
const Toggle = ({ label, isOn, onPress }: ToggleProps) => (
  <View style={styles.row}>
    <ZOVCheckBox checked={isOn} onPress={onPress} accessibilityLabel={label} />
    <ZOVText v4 accessible={false} textKey={label} style={styles.label} />
  </View>
);

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginBottom: 8 },
  label: { flex: 1, marginLeft: 12, fontSize: 14 },
});
