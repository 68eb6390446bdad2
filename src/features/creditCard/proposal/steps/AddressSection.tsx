/*
 * Collects the customer's address and looks it up as soon as a complete CEP is typed. The lookup
 * is dispatched with the form's name, and the continue button shows as loading while it runs. On
 * submit the form's values are reshaped into the `address` part of the proposal.
 */
import { ZOVAddressForm } from '@/components/forms/ZOVAddressForm';
import { ZOVNurFormNameEnum } from '@/core/enums/ZOVNurFormNameEnum';
import type { FormValues } from '@/core/form/actions';
import type { SelectItemModel } from '@/core/models/SelectItemModel';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { digitsOf } from '@/utils/digitsOf';

import { fetchAddressByZipCode } from '../actions';
import type { NurProposalData } from '../NurProposalData';
import type { StepProps } from './ContactSection';
import { StepForm } from './StepForm';

type Address = NonNullable<NurProposalData['address']>;

const CEP_DIGITS = 8;

export function AddressSection({ onContinue }: StepProps<'address'>) {
  const dispatch = useAppDispatch();
  // `isLoading` would also change with the requests for the fields' options.
  const isFinding = useAppSelector(({ nur }) => nur.isFindingAddress);

  const submit = (values: FormValues) => {
    // The form holds the state as a select item, while the proposal takes just its key. An address
    // without a number is sent as 'SN', whatever was typed in the number field.
    const { state, ...others } = values as unknown as Omit<Address, 'state'> & { state: SelectItemModel };
    const { zipCode, number, hasntNumber } = others;
    onContinue({
      address: { ...others, number: hasntNumber ? 'SN' : number, state: state.key, cep: digitsOf(zipCode) },
    });
  };
  return (
    <StepForm
      name={ZOVNurFormNameEnum.ADDRESS}
      title="nur-pre-approved:address:title"
      onSubmit={submit}
      isBusy={isFinding}
    >
      <ZOVAddressForm
        formName={ZOVNurFormNameEnum.ADDRESS}
        handleZipCode={(typed) => {
          // The mask's characters don't count: '01310-100' gives '01310100', which has 8 digits
          // and starts the lookup. A partial CEP requests nothing.
          const cep = digitsOf(typed);
          if (cep.length === CEP_DIGITS) dispatch(fetchAddressByZipCode(ZOVNurFormNameEnum.ADDRESS, cep));
        }}
      />
    </StepForm>
  );
}
