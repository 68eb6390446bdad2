/*
 * Collects the app's footer, a placeholder screen and the feature switches as named samples, which
 * `phones` combines into one component. The handlers do nothing.
 */
import { StyleSheet, View } from 'react-native';

import settings from '#settings';
import { LocalFeatureToggleSection } from '@/components/forms/LocalFeatureToggleSection';
import { DummyScreen } from '@/components/screen/DummyScreen';
import { ZOVNavigationFooter } from '@/components/screen/ZOVNavigationFooter';

import { phones } from './Phones';

// Changes the shared settings object for whatever else runs alongside. Imports are evaluated
// before this line, so a module that reads the flag while loading still gets the old value.
Object.assign(settings, { LOCAL_FEATURE_TOGGLE_ENABLED: true });

const open = () => {};
const footer = {
  onHomePress: open,
  openMenu: open,
  pushToMyDiscout: open,
  pushToQRCodeReader: open,
  pushToEcom: open,
  isEcomDisabled: false,
  isScreenFocused: true,
};

export const Shell = phones({
  footer: () => <ZOVNavigationFooter {...footer} />,
  'footer without the store': () => <ZOVNavigationFooter {...footer} isEcomDisabled />,
  placeholder: () => <DummyScreen name="Passo 2" onPress={open} />,
  'switches of a build for testing': () => (
    <View style={styles.middle}>
      <LocalFeatureToggleSection />
    </View>
  ),
});

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
