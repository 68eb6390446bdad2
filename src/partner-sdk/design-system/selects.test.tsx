/*
 * Tests the select field and the tab badge against the sandbox back-end and the real store. The
 * first test mounts a field as a page of a full visit, because choosing an option also sends an
 * analytics event. The second builds only the providers that the tabs need and compares the badge
 * before loading, after loading and after a failed request. Both use the module-wide `orbyStore`,
 * so state set in one place outlives the component that caused it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Provider } from 'react-redux';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { BottomMenu } from '../home/BottomMenu';
import { MainProvider } from '../providers/MainProvider';
import { HostContext, ParamsProvider } from '../providers/ParamsProvider';
import { navigate } from '../services/navigation';
import { loadBalance } from '../store/balance';
import { featuresRestored } from '../store/configFeature';
import { orbyStore } from '../store/orbyStore';
import { MemberVoucherProvider, useMembreVoucher } from '../vouchers/MemberVoucherProvider';
import { OrderProvider, useOrders } from '../vouchers/OrderProvider';
import { Select, type SelectProps } from './Select';

const ANA = '52998224725';
const sandbox = useSandbox();
const press = () => {};

test('a select opens its options and reports the selected one', async () => {
  const onSelect = vi.fn();
  // Replaced while `Field` renders, which lets the test change the props from outside the
  // component.
  let draw: (props: Partial<SelectProps>) => void = () => {};
  function Field() {
    const [props, setProps] = useState<Partial<SelectProps>>({});
    draw = (next) => act(() => setProps(next));
    const list = [
      { value: 'BA', label: 'Bahia' },
      { value: 'SP', label: 'São Paulo' },
    ];
    // The spread comes last, so props given to `draw` override the ones written here.
    return <Select label="Estado*" list={list} onSelect={onSelect} {...props} />;
  }
  const visit = await visitPartner(sandbox, ANA, { Address: Field });
  onTestFinished(visit.leave);
  const labels: string[] = [];
  // The payload arrives as JSON text, and only the label of its first event is kept.
  visit.now.setAnalyticsFunction((_, payload) => labels.push(JSON.parse(payload).events[0].params.eventLabel));
  // Analytics wait for the member's data.
  await act(() => visit.now.getUser());
  act(() => void orbyStore.dispatch(loadBalance(ANA)));
  // Repeats a marker event until one gets through, since events sent too early would not show up
  // in `labels`. Several markers may arrive, which is why the check below filters them out.
  await vi.waitFor(() => {
    visit.now.trackLogEvent('teste', 'teste', 'pronto');
    expect(labels).toContain('pronto');
  });
  act(() => navigate('Address'));

  // Opens the field, picks an option and checks that the dialog closes. Returns the texts of all
  // options as they were before the choice.
  const choose = (field: string, option: string) => {
    fireEvent.click(screen.getByRole('button', { name: field }));
    const options = screen.getAllByRole('radio').map(({ textContent }) => textContent);
    fireEvent.click(screen.getByRole('radio', { name: option }));
    expect(screen.queryByRole('dialog')).toBeNull();
    return options;
  };
  // The button's accessible name joins the label and the current choice, so `Selecione` here means
  // that nothing is chosen yet. It is also the first entry of the list.
  expect(choose('Estado*, Selecione', 'Bahia')).toEqual(['Selecione', 'Bahia', 'São Paulo']);
  expect(labels.filter((label) => label !== 'pronto')).toEqual(['estado*:bahia']);
  // Controlled by the parent.
  draw({ defaultValue: 'BA' });
  choose('Estado*, Bahia', 'Selecione');
  expect(onSelect.mock.calls).toEqual([['BA'], ['']]);

  // `draw` replaces the whole props object, so the earlier `defaultValue` is no longer passed.
  // `hasSelect: false` removes the `Selecione` entry, and `isCount` shows a number in place of the
  // option's label.
  draw({ isCount: true, hasSelect: false, status: 'error', message: 'Escolha um estado' });
  expect(screen.getByRole('alert').textContent).toBe('Escolha um estado');
  expect(choose('Estado*, 1', 'São Paulo')).toEqual(['Bahia', 'São Paulo']);
});

test('the exchanges tab counts the available exchanges, with and without the bag', async () => {
  const { accounts, orby } = sandbox.world;
  const { sku } = orby.prizes[0]!.offers[0]!;
  // 120 exchanges exceed what the badge can show, so it has to read +99.
  orby.exchanges.add(ANA, Array<string>(120).fill(sku));
  let refresh = () => Promise.resolve();
  const Tabs = () => {
    const { getOrdersQuantity } = useOrders();
    const { getTotalAvailableVouchers } = useMembreVoucher();
    // Loads both counts in one go, so the badge can be checked with either source.
    refresh = async () => {
      await Promise.all([getOrdersQuantity(), getTotalAvailableVouchers()]);
    };
    return (
      <>
        <BottomMenu onPress={press} text="Trocas" iconSource="box-open" active />
        <BottomMenu onPress={press} text="Minhas Trocas" iconSource="box-open" />
        <BottomMenu onPress={press} text="Ler cupom" iconSource="qrcode" />
      </>
    );
  };
  const host = {
    jwtToken: `Bearer ${accounts.signIn(accounts.byCpf(ANA)!).access_token}`,
    member: ANA,
    partner: 'RU',
    environment: 'development',
  };
  // `Tabs` has to be innermost, as it reads both the order and the voucher context.
  render(
    <Provider store={orbyStore}>
      <HostContext value={host}>
        <ParamsProvider>
          <MainProvider>
            <OrderProvider>
              <MemberVoucherProvider>
                <Tabs />
              </MemberVoucherProvider>
            </OrderProvider>
          </MainProvider>
        </ParamsProvider>
      </HostContext>
    </Provider>,
  );
  const tabs = () => screen.getAllByRole('tab').map(({ textContent }) => textContent);
  // No count is shown before the first refresh. `Beta` is a badge whose text runs straight into
  // the label.
  expect(tabs()).toEqual(['Trocas', 'Minhas Trocas', 'BetaLer cupom']);
  await act(() => refresh());
  expect(tabs()[0]).toBe('+99Trocas');

  sandbox.fail('GET /api/orby/app/v3/orby/member/:cpf/orders/quantity');
  // The failed order count removes the badge instead of leaving the old +99 in place.
  await act(() => refresh());
  expect(tabs()[0]).toBe('Trocas');
  // With `multItens` off the badge returns although the order count has failed, so it now rests on
  // the voucher total.
  act(() => void orbyStore.dispatch(featuresRestored({ multItens: false })));
  expect(tabs()[0]).toBe('+99Trocas');
  // The store outlives this test, so the feature is switched on again.
  act(() => void orbyStore.dispatch(featuresRestored({ multItens: true })));
});
