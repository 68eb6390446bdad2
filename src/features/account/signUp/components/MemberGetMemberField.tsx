/*
 * Lets a customer state that a friend has invited them and enter the friend's code. The parent
 * owns the value of the switch, while a local copy that follows with a delay decides whether the
 * code field is rendered. The code itself goes into the form under `memberGetMember`. Nothing is
 * shown unless the settings turn the feature on.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVSwitch } from '@/components/forms/ZOVSwitch';
import { ZOVText } from '@/components/text/ZOVText';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { requireField, validInvitationCode } from '@/core/form/validators';
import { useAppSelector } from '@/core/state';
import { choiceColor } from '@/theme/choiceColor';
import { createStyles } from '@/theme/createStyles';

import { FormField } from '../../forms/FormField';
import { requiredLabel } from '../../forms/requiredLabel';

const CODE_LENGTH = 10;
/** Waits for the animation of the switch. */
const FOLLOW_MS = 200;
/**
 * Created once, so the field gets the same array on every render.
 */
const rules = [requireField, validInvitationCode];
const label = 'sign-up:second-step:member-get-member-input-label';

interface FieldProps {
  readonly switchValue?: boolean;
  /**
   * Receives the wanted value, the opposite of `switchValue`; the switch moves only when the
   * parent passes that value back.
   */
  readonly switchOnValueChange: (isInvited: boolean) => void;
}

/** Switch for invited customers, with a field for the invitation code. */
export function MemberGetMemberField({ switchValue = false, switchOnValueChange }: FieldProps) {
  const isActive = useAppSelector(({ appSettings }) => appSettings.settings?.features?.memberGetMember?.isActive);
  const [isInvited, setInvited] = useState(switchValue);
  // Copies the value 200 ms late. If the customer switches on and then off again after 100 ms, the
  // cleanup cancels the first timer and the field never appears. The cleanup also stops the timer
  // on unmount.
  useEffect(() => {
    const timer = setTimeout(() => setInvited(switchValue), FOLLOW_MS);
    return () => clearTimeout(timer);
  }, [switchValue]);

  // Has to stay below the hooks, which React needs in the same order on every render. Settings
  // that aren't loaded yet count as inactive.
  if (!isActive) return null;
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <ZOVText v4 accessible={false} textKey="sign-up:second-step:form-member-get-member" style={styles.text} />
        <ZOVSwitch
          checked={switchValue}
          onPress={() => switchOnValueChange(!switchValue)}
          accessibilityLabel="sign-up:second-step:form-member-get-member"
          checkedStyle={styles.invited}
          testID="signup:member-get-member-:switch"
        />
      </View>
      <MemberGetMemberInput invitedByFriend={isInvited} />
    </View>
  );
}

/** Invitation code of a friend. */
export function MemberGetMemberInput({ invitedByFriend = false }: { readonly invitedByFriend?: boolean }) {
  // With a screen reader the visible label is dropped. The spread that does this must follow
  // `requiredLabel`, whose other props remain in force.
  const isSpoken = useAppSelector(selectIsScreenReaderActive);
  if (!invitedByFriend) return null;
  return (
    <FormField
      name="memberGetMember"
      {...requiredLabel(label)}
      {...(isSpoken && { label: undefined })}
      maxLength={CODE_LENGTH}
      autoCorrect={false}
      autoCapitalize="characters"
      validate={rules}
      containerStyle={styles.code}
      testID="signup:member-get-member:field"
    />
  );
}

const styles = createStyles({
  invited: { backgroundColor: choiceColor },
  box: { marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  text: { flexShrink: 1, fontSize: 16, color: '$leadV2Colors' },
  code: { marginTop: 8 },
});
