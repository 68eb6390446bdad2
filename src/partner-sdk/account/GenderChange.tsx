/*
 * Shows the genders as radio options and saves the pressed one at once, with no confirm button.
 * While the request runs, the pressed option takes precedence over the stored one, so the choice
 * is visible immediately. Once it ends, the user's record decides again, which undoes the choice
 * after a failure.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Radio } from '../design-system/Radio';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { useUser } from '../providers/UserProvider';
import type { Member } from '../services/memberChanges';
import { getCurrentVisit } from '../services/navigation';
import { NOT_SAVED } from './ContactChange';

/**
 * Taken from the member's field, so a code in the list below that the field doesn't allow fails to
 * compile.
 */
type Gender = NonNullable<Member['Gender_c']>;

const genders: readonly (readonly [Gender, string])[] = [
  ['MALE', 'Masculino'],
  ['FEMALE', 'Feminino'],
  ['TRANSGENDER', 'Transgênero'],
  ['OTHER', 'Outro'],
  ['UNKNOWN', 'Prefiro não responder'],
];

/** Choice of the gender, saved on press. */
export function GenderChange() {
  const { user, changeUser } = useUser();
  const { isFocused } = useNavigation();
  const [saving, setSaving] = useState<Gender>();
  const [hasFailed, setFailed] = useState(false);
  // With FEMALE stored, pressing OTHER shows OTHER during the request. If saving fails, the record
  // still holds FEMALE and that is checked again.
  const checked = saving ?? user.Gender_c;

  const save = async (gender: Gender) => {
    const visit = getCurrentVisit();
    setSaving(gender);
    setFailed(false);
    const result = await changeUser({ Gender_c: gender });
    setSaving(undefined);
    setFailed(!result);
    // Leaving needs exactly true, and the page must still be focused. A falsy result keeps the
    // page open with the alert.
    if (result === true && isFocused()) visit.navigate('Profile');
  };

  return (
    <View role="radiogroup" aria-label="Gênero">
      {genders.map(([gender, label]) => (
        <View key={gender}>
          <View style={styles.row}>
            <Radio checked={checked === gender} disabled={!!saving} onPress={() => void save(gender)}>
              <Text type="h4" style={styles.label}>
                {label}
              </Text>
            </Radio>
          </View>
          <Separator style={styles.line} />
        </View>
      ))}
      {saving && <ActivityIndicator size="large" aria-label="Salvando" style={styles.message} />}
      {hasFailed && (
        <Text role="alert" colorName="errorDark" style={styles.message}>
          {NOT_SAVED}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, justifyContent: 'center', paddingHorizontal: 16 },
  label: { marginLeft: 12 },
  line: { marginLeft: 16 },
  message: { margin: 16 },
});
