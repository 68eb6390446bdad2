import { useEffect } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { SelectFormInput } from '@/components/forms/SelectFormInput';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { sheet } from '@/theme/sheet';
import { requireField } from '@/utils/validators';

import type { NurAction } from '../actions';
import { texts } from '../look';
import type { NurList } from '../NurReducer';
import { fieldLook } from './StepForm';

interface Props {
  readonly name: string;
  /** Text key; that of the search has ":search" behind it. */
  readonly label: string;
  readonly list: NurList;
  /** Asks for the list. */
  readonly fetch: () => NurAction;
}

/** A choice from a list of the card company, which is asked for each time that the field appears. */
export function ChoiceField({ name, label, list, fetch }: Props) {
  const dispatch = useAppDispatch();
  const items = useAppSelector(({ nur }) => nur[list]);
  const hasFailed = useAppSelector(({ nur }) => !!nur.failedLists[list]);

  useEffect(() => void dispatch(fetch()), [dispatch, fetch]);

  return (
    <View>
      <SelectFormInput
        {...fieldLook()}
        name={name}
        label={label}
        labelSearch={`${label}:search`}
        items={items}
        validate={requireField}
        testID={name}
      />
      {hasFailed && items.length === 0 && (
        <ZOVTouchable accessibilityLabel="common:try-again" onPress={() => dispatch(fetch())} style={styles.retry}>
          <ZOVIcon name="loop" size={24} style={styles.icon} />
          <ZOVText v4 accessible={false} textKey="common:try-again" style={texts.strong} />
        </ZOVTouchable>
      )}
    </View>
  );
}

const styles = sheet({
  retry: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, marginTop: -16, marginBottom: 12 },
  icon: { color: '$primaryColorV2Colors' },
});
