import { act } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { goBack, navigate } from '../services/navigation';
import { useStatusBar, useStatusBarColor } from './StatusBarProvider';

const sandbox = useSandbox();

test("the status bar has the focused page's colour, and none after a page without one opens", async () => {
  let shown = '';
  const pageOf = (color: string) =>
    function Page() {
      useStatusBarColor(color);
      shown = useStatusBar().color;
      return null;
    };
  const Plain = () => {
    shown = useStatusBar().color;
    return null;
  };
  const visit = await visitPartner(sandbox, undefined, { Home: pageOf('red'), Explore: pageOf('red'), Bag: Plain });
  onTestFinished(() => visit.leave());

  const colors = [shown];
  for (const step of [() => navigate('Explore'), () => navigate('Bag'), goBack]) {
    act(step);
    colors.push(shown);
  }
  expect(colors).toEqual(['red', 'red', 'rgba(0, 0, 0, 0.0)', 'red']);
});
