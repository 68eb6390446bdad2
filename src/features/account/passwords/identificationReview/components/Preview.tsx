import { useState } from 'react';
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { TickBox } from '../../../forms/TickBox';
import { FullPhotoModal } from './FullPhotoModal';

const DETAILS = 'reset-password-photo-review:component-section:screen-details';

interface Props {
  readonly title?: string;
  readonly check?: boolean;
  readonly setCheck?: () => void;
  readonly imageBase64?: string;
  readonly takeNewPhoto?: () => void;
}

const nothing = () => {};

/** Photo to confirm or to take again. */
export function Preview({
  title = '',
  check = false,
  setCheck = nothing,
  imageBase64 = '',
  takeNewPhoto = nothing,
}: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.section}>
      <ZOVText v4 medium textKey={title} style={styles.title} />
      <View style={styles.row}>
        <TickBox
          checked={check}
          onPress={setCheck}
          accessibilityLabel={`${getText(title)}. ${getText(DETAILS)}`}
          testID={`confirm:photo:${title}`}
        />
        <View style={styles.texts}>
          <ZOVText v4 textKey={DETAILS} style={styles.text} />
          <ZOVLink
            v4
            text="reset-password-photo-review:component-section:take-new-photo"
            accessibilityRole="button"
            onPress={takeNewPhoto}
            style={styles.link}
          />
        </View>
        <ZOVTouchable
          onPress={() => setOpen(true)}
          disabled={!imageBase64}
          accessibilityLabel={title}
          style={styles.picture}
        >
          {!!imageBase64 && <ZOVImage isBase64 source={{ uri: imageBase64 }} style={styles.photo} />}
        </ZOVTouchable>
      </View>
      <FullPhotoModal isVisible={isOpen} title={title} imageBase64={imageBase64} onClose={() => setOpen(false)} />
    </View>
  );
}

const styles = createStyles({
  section: { paddingTop: 20, paddingBottom: 20, borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  title: { marginBottom: 12, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  row: { flexDirection: 'row', gap: 16 },
  texts: { flex: 3, minHeight: 96, justifyContent: 'space-between', alignItems: 'flex-start' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  link: { fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors', textDecorationLine: 'underline' },
  picture: { flex: 1, height: 96, borderRadius: 8, overflow: 'hidden', backgroundColor: '$silverV2Colors' },
  photo: { width: '100%', height: '100%' },
});
