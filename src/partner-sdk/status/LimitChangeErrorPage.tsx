/*
 * Shows the failure's texts, a second message if the params have one, and a single button that
 * leads back to the start. It offers no retry.
 */
import { Button } from '../design-system/Button';
import type { FailureParams } from '../navigation/failureParams';
import type { PageProps } from '../services/navigation';
import { FailurePage } from './FailurePage';
import { useRestartFlow } from './useRestartFlow';

declare module '../services/navigation' {
  interface RouteParams {
    LimitChangeError: LimitChangeErrorParams | undefined;
  }
}

interface LimitChangeErrorParams extends FailureParams {
  readonly message_secondary?: string;
}

/** Shown when the member has reached a partner's daily exchange limit. */
export function LimitChangeErrorPage({ route: { params = {} } }: PageProps<'LimitChangeError'>) {
  // With the origin 'redemption' a press also clears the voucher. A `goStart` in the params
  // replaces the home page.
  const goToStart = useRestartFlow(params);
  return (
    <FailurePage title={params.title} message={params.message} secondMessage={params.message_secondary}>
      <Button text="Ir para o Início" buttonBackgroundColor="primaryLight" onPress={goToStart} />
    </FailurePage>
  );
}
