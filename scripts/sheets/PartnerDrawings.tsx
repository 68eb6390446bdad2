/*
 * Draws a captioned tile for every icon in the family table and every entry of the two picture
 * collections, so a new entry shows up without a change here. Images and Illustrations are spread
 * into one object, where a name found in both is drawn once, as the illustration.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { family } from '@/partner-sdk/design-system/icons/family';
import { Icon, type IconName } from '@/partner-sdk/design-system/icons/Icon';
import { Illustrations } from '@/partner-sdk/design-system/images/Illustrations';
import { Images } from '@/partner-sdk/design-system/images/Images';
import { Text } from '@/partner-sdk/design-system/Text';

/** Icons, drawings and logos of the partner programme. */
export const PartnerDrawings = () => (
  <View style={styles.page}>
    {Object.keys(family).map((name) => (
      <Drawn key={name} name={name}>
        <Icon source={name as IconName} size={32} />
      </Drawn>
    ))}
    {Object.entries({ ...Images, ...Illustrations }).map(([name, Drawing]) => (
      <Drawn key={name} name={name}>
        <Drawing width={150} height={120} />
      </Drawn>
    ))}
  </View>
);

/**
 * Tiles in one wrapped line stretch to the tallest, and flex-end pushes their content down, so the
 * captions line up under a 32-point icon and a 120-point drawing alike. The minimum of 96 leaves
 * room for a name under a narrow icon.
 */
const Drawn = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.drawn}>
    {children}
    <Text type="cap2" colorName="grey5">
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 16 },
  drawn: { minWidth: 96, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
});
