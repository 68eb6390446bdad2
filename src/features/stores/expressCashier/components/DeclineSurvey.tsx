import { useAppDispatch } from '@/core/state';

import { rate } from '../actions';
import { Question } from './Question';

interface Props {
  readonly isVisible: boolean;
  readonly onNo: () => void;
}

/** Asks whether the customer really doesn't want to rate. The dialog stays open until the request has ended. */
export function DeclineSurvey({ isVisible, onNo }: Props) {
  const dispatch = useAppDispatch();
  return (
    <Question
      isVisible={isVisible}
      title="express-cashier:alert-reject-service-rate:title"
      text="express-cashier:alert-reject-service-rate:text"
      onYes={() => dispatch(rate())}
      onNo={onNo}
    />
  );
}
