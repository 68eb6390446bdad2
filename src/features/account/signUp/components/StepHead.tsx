/*
 * Heading of a sign-up step. The step's name isn't drawn here but is spoken together with the
 * title, so that screen reader users also learn where they are. The icon beside the title opens
 * the page about data usage.
 */
import { Platform, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { titleLabel } from '@/components/text/titleLabel';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { getText } from '@/core/getText';
import { pushToDataUsage } from '@/core/navigation/loginStack';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /**
   * Used only in the spoken label: "Step 1" and "Your data" are joined to "Step 1 Your data"
   * before `titleLabel` gets them.
   */
  readonly step: TextKey;
  /**
   * Passed on both as a text key and through `getText`, so the seen and the spoken title agree.
   */
  readonly title: string;
  readonly instructions: TextKey;
}

/**
 * Only the web gets the role of a header; the apps announce the title as text.
 */
const IS_WEB = Platform.OS === 'web';

/** Title and instructions of a step, with a link to how the data is used. */
export const StepHead = ({ step, title, instructions }: Props) => (
  <View style={styles.head}>
    <View style={styles.row}>
      <ZOVText
        v4
        bold
        textKey={title}
        accessibilityRole={IS_WEB ? 'header' : 'text'}
        accessibilityLabel={titleLabel(`${getText(step)} ${getText(title)}`, '')}
        style={styles.title}
      />
      <ZOVTouchable
        onPress={pushToDataUsage}
        accessibilityLabel="signup:data-usage-title"
        accessibilityRole="link"
        style={styles.info}
      >
        <ZOVIcon name="info2" size={22} style={styles.icon} />
      </ZOVTouchable>
    </View>
    <ZOVText v4 light accessible={false} textKey={instructions} style={styles.instructions} />
  </View>
);

/**
 * The icon is 22 wide, but its touch area is 44 by 44, which makes it easier to hit. `flexShrink`
 * lets a long title wrap instead of pushing the icon out of the row.
 */
const styles = createStyles({
  head: { marginBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 22, lineHeight: 28, color: '$graphiteV2Colors' },
  info: { width: 44, height: 44, marginLeft: 4, alignItems: 'center', justifyContent: 'center' },
  icon: { color: brandSelect({ ru: '$defaultIconColor', ke: '$primaryColor' }) },
  instructions: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
