/*
 * Draws a header with a back button, the Orby logo next to it and, on the right, the logo that
 * belongs to the partner code from useParams.
 */
import { StyleSheet, View } from 'react-native';

import { Header } from '../design-system/Header';
import { HiddenText } from '../design-system/HiddenText';
import { Illustrations } from '../design-system/images/Illustrations';
import { useParams } from '../providers/ParamsProvider';
import { ValuePx } from '../utils/ValuePx';

/**
 * Codes may share a logo, as SL and SD do. Partial makes a lookup yield undefined for a code that
 * isn't listed, so callers have to handle a partner without a logo.
 */
const logos: Partial<Record<string, keyof typeof Illustrations>> = {
  RU: 'ruvena',
  KE: 'kelmar',
  FV: 'farmavia',
  SL: 'saludra',
  SD: 'saludra',
};

interface HeaderDynamicProps {
  readonly onPress: () => void;
  readonly disabled?: boolean;
}

/** Header with the logos of the programme and the host. */
export function HeaderDynamic({ onPress, disabled }: HeaderDynamicProps) {
  const logo = logos[useParams().partner];
  // For 'KE' this becomes Illustrations.kelmar. For an unlisted code it stays undefined, and the
  // right side of the header is left empty.
  const Logo = logo && Illustrations[logo];
  return (
    <Header
      iconLeft={{ iconSource: 'chevron-left', small: true, disabled, onPress }}
      secondComponentLeft={() => (
        <View style={styles.logo}>
          <HiddenText>Orby</HiddenText>
          <Illustrations.orby width={ValuePx(68)} height={ValuePx(30)} />
        </View>
      )}
      componentRight={Logo && (() => <Logo width={ValuePx(56)} height={ValuePx(24)} />)}
    />
  );
}

const styles = StyleSheet.create({ logo: { marginLeft: ValuePx(12) } });
