import { useEffect } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { SelectFormInput } from '@/components/forms/SelectFormInput';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { requireField } from '@/core/form/validators';
import type { TextKey } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import type { NurAction } from '../actions';
import type { NurList } from '../NurReducer';
import { texts } from '../textStyles';
import { fieldLook } from './StepForm';

interface Props {
  readonly name: string;
  /** The search field's label has the same key with ":search" at the end. */
  readonly label: TextKey;
  readonly list: NurList;
  /** Creates the action that loads the list. */
  readonly fetch: () => NurAction;
}

/** Select field with a list from the card company, which is loaded each time the field mounts. */
export function ChoiceField({ name, label, list, fetch }: Props) {
  const dispatch = useAppDispatch();
  const items = useAppSelector(({ nur }) => nur[list]);
  const hasFailed = useAppSelector(({ nur }) => !!nur.failedLists[list]);
  const isEmpty = items.length === 0;

  useEffect(() => void dispatch(fetch()), [dispatch, fetch]);

  return (
    <View>
      <SelectFormInput
        {...fieldLook()}
        name={name}
        label={label}
        labelSearch={`${label}:search`}
        items={items}
        // Opening an empty list would say that nothing was found.
        editable={!isEmpty}
        validate={requireField}
        testID={name}
      />
      {isEmpty && !hasFailed && <ZOVLoader size="small" style={styles.loader} />}
      {isEmpty && hasFailed && (
        <ZOVTouchable accessibilityLabel="common:try-again" onPress={() => dispatch(fetch())} style={styles.retry}>
          <ZOVIcon name="loop" size={24} style={styles.icon} />
          <ZOVText v4 accessible={false} textKey="common:try-again" style={texts.strong} />
        </ZOVTouchable>
      )}
    </View>
  );
}

const styles = createStyles({
  // Covers the field's arrow.
  loader: { position: 'absolute', top: 5, right: 4, height: 50 },
  retry: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, marginTop: -16, marginBottom: 12 },
  icon: { color: '$primaryColorV2Colors' },
});
