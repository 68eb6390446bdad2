import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { goBack } from '@/core/navigation/navigate';
import { createStyles } from '@/theme/createStyles';

import { ReviewButton } from './ReviewButton';
import { ReviewPage } from './ReviewPage';

interface Props {
  /** Question about the photo. */
  readonly titleText: TextKey;
  readonly imageBase64: string;
  readonly accessibilityImageText?: string | undefined;
  readonly nextScreenCallback: () => void;
  readonly isSelfieWithDocument?: boolean | undefined;
  readonly isLoading?: boolean | undefined;
  readonly testID?: string | undefined;
}

/** Asks whether the photo is good enough. */
export const BasePreviewPhotoScreen = ({
  titleText,
  imageBase64,
  accessibilityImageText,
  nextScreenCallback,
  isSelfieWithDocument = false,
  isLoading = false,
  testID = '',
}: Props) => (
  <ReviewPage
    action={
      <ReviewButton
        text="identification-review:preview-screen:footer-button-text"
        onPress={nextScreenCallback}
        isLoading={isLoading}
        testID={testID}
      />
    }
  >
    <ZOVText v4 textKey={titleText} style={styles.title} />
    <View style={[styles.picture, isSelfieWithDocument ? styles.square : styles.document]}>
      {!!imageBase64 && (
        <ZOVImage
          isBase64
          source={{ uri: imageBase64 }}
          accessibilityLabel={accessibilityImageText}
          style={styles.photo}
        />
      )}
    </View>
    {!isLoading && (
      <View style={styles.retake}>
        <ZOVLink
          v4
          semiBold
          text="identification-review:preview-screen:take-another-picture"
          accessibilityRole="button"
          onPress={goBack}
          style={styles.link}
        />
      </View>
    )}
  </ReviewPage>
);

const styles = createStyles({
  title: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  picture: {
    width: '100%',
    marginTop: 24,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '$silverV2Colors',
  },
  document: { aspectRatio: 1 / 0.83 },
  square: { aspectRatio: 1 },
  photo: { width: '100%', height: '100%' },
  retake: { marginTop: 24, alignItems: 'center' },
  link: { fontSize: 16, lineHeight: 24, color: '$primaryColorV2Colors' },
});
