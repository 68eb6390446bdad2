/*
 * Chooses what to show for a proposal that was received, based on the status in the store. An
 * approved one gets the voucher page, an unknown status a loader, and everything else the timeline
 * with the request date. A denial is remembered in local state, so the timeline stays at its
 * waiting step if the status changes later while the component is mounted.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVNurProposalStatusEnum } from '@/core/enums/ZOVNurProposalStatusEnum';
import { useAppSelector } from '@/core/state';

import { StepTitle } from '../StepTitle';
import { texts } from '../textStyles';
import { InformationFooter } from './InformationFooter';
import { outcomeStyles } from './outcomeStyles';
import { RequestedCard } from './RequestedCard';
import { Timeline } from './Timeline';
import { VoucherSection } from './VoucherSection';

interface Props {
  /** Variant of the card. */
  readonly cardName: string;
  /** Card network. */
  readonly brand: string;
  /** Formatted as "DD/MM/YYYY". */
  readonly requestDate: string;
  /**
   * Called by the button below the timeline; the approved page leaves by its own means and does
   * not use it.
   */
  readonly handleFinishForm: () => void;
}

const { APPROVED, DENIED } = ZOVNurProposalStatusEnum;

/** Status of a proposal that has arrived. */
export function SuccessSection({ cardName, brand, requestDate, handleFinishForm }: Props) {
  // All hooks must run before the early returns below, because React needs the same hooks in the
  // same order on each render.
  const status = useAppSelector(({ nurOffer }) => nurOffer.offer.proposalStatus);
  const hasVoucher = useAppSelector(({ nurOffer }) => !!nurOffer.offer.hasAvailableVoucher);
  const isStatusKnown = useAppSelector(({ nurOffer }) => nurOffer.isStatusKnown);
  // A denied proposal is reviewed every month, whatever its status says then.
  const [wasDenied, setWasDenied] = useState(false);
  // Setting state during render makes React render again at once, before the children. The check
  // of wasDenied stops this after one round; without it the component would loop while the status
  // is denied.
  if (status === DENIED && !wasDenied) setWasDenied(true);

  // Approval is tested before isStatusKnown, so an approved proposal never falls back to the
  // loader while that flag is false.
  if (status === APPROVED) return <VoucherSection variant={cardName} brand={brand} hasVoucher={hasVoucher} />;
  if (!isStatusKnown) return <ZOVLoader style={{ flex: 1, minHeight: 300 }} />;
  return (
    <View style={outcomeStyles.page}>
      <StepTitle semiBold textKey="nur-pre-approved:form:success:title" style={outcomeStyles.title} />
      <RequestedCard variant={cardName} brand={brand} />
      <View style={{ marginBottom: 20 }}>
        <ZOVTextBlock
          v4
          commonTextStyle={texts.text}
          texts={[
            { textKey: 'nur-pre-approved:form:success:request-date' },
            { textKey: requestDate, semiBold: true, style: texts.strong },
          ]}
        />
      </View>
      <Timeline isWaiting={wasDenied} />
      <ZOVButton
        large
        text="nur-pre-approved:form:success:status:button"
        onPress={handleFinishForm}
        containerStyle={outcomeStyles.button}
      />
      <InformationFooter />
    </View>
  );
}
