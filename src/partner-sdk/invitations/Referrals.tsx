/*
 * Shows the friends whose first exchange brought the member points, as kept by the provider behind
 * useMGM. Nothing here starts the first load: the loading indicator stays until something else
 * calls getMGMContacts, and only the retry button calls it from here. rewardOf turns each friend
 * into the label of a list row.
 */
import { StyleSheet, View } from 'react-native';

import { dayjs } from '@/utils/dayjs';

import { ErrorApi } from '../components/ErrorApi';
import { ContentLoading } from '../components/LoadingSticks';
import { Images } from '../design-system/images/Images';
import { ListWithIcon } from '../design-system/ListWithIcon';
import { Text } from '../design-system/Text';
import { ValuePx } from '../utils/ValuePx';
import { type Referral, useMGM } from './MGMProvider';

/** Formats a reward, such as "+500 em 5/03/2026". */
function rewardOf({ FirstRedempBonusEarned_c: points, StartDate }: Referral) {
  const date = dayjs(StartDate);
  // A StartDate that can't be parsed leaves out the date instead of printing "Invalid Date": the
  // label is then just "+500".
  return date.isValid() ? `+${points} em ${date.format('D/MM/YYYY')}` : `+${points}`;
}

/** Invited friends who have already exchanged points. */
export function Referrals() {
  const { contacts, maxContacts, isLoaded, hasFailed, getMGMContacts } = useMGM();
  // isLoaded is tested before hasFailed, so a reload that fails after a successful one leaves the
  // list in place. The error appears only when nothing was ever loaded; its button clears
  // hasFailed at once, which brings the loading indicator back.
  if (!isLoaded) {
    return hasFailed ? (
      <View style={styles.failed}>
        <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={() => void getMGMContacts()} />
      </View>
    ) : (
      <ContentLoading />
    );
  }
  return (
    <>
      <Text bold type="h4" colorName="secondary" role="heading" style={styles.title}>
        {`Suas indicações (${contacts.length}/${maxContacts})`}
      </Text>
      {contacts.length > 0 ? (
        <>
          <Text colorName="grey5" style={styles.about}>
            As pessoas que você indicou e já fizeram uma troca na Orby.
          </Text>
          {contacts.map((friend) => (
            <ListWithIcon
              key={`${friend.ContactName} ${friend.StartDate}`}
              withSeparator
              disableTouch
              labelCustomSpace
              title={friend.ContactName}
              label={rewardOf(friend)}
            />
          ))}
        </>
      ) : (
        <View style={styles.none}>
          <Images.invite width={ValuePx(225)} height={ValuePx(180)} />
          <Text align="center" colorName="grey5">
            As pessoas que você indicou e já fizeram uma troca na Orby vão aparecer aqui.
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  failed: { paddingTop: 24, paddingHorizontal: 16 },
  title: { marginTop: 24, marginHorizontal: 16 },
  about: { marginTop: 8, marginHorizontal: 16, marginBottom: 8 },
  none: { alignItems: 'center', gap: 16, paddingTop: 24, paddingHorizontal: 48 },
});
