/*
 * Runs the review question through the whole app: store, saga, storage and dialog. Remote config
 * is mocked to ask on the third start and to wait 30 days. Signing in and starting the app already
 * counts one start, so the test begins at 1.
 */
import { fireEvent, screen } from '@testing-library/react';

import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { StorageService } from '@/core/storage/StorageService';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';
import { dayjs } from '@/utils/dayjs';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { updateAppReviewSections, updateModalVisibility } from './actions';

const { INAPP_REVIEW_LAST_DATE, INAPP_REVIEW_SECTIONS } = ZOVStorageEnum;
const QUESTION = 'Gostaríamos de saber sua opinião';

const sandbox = useSandbox();
const app = testApp(sandbox);
const isWanted = () => app.state().inappReview.isModalEnabled;
const starts = () => StorageService.getObject<number>(INAPP_REVIEW_SECTIONS);

beforeEach(async () => {
  sandbox.world.banners['modal-alert'] = [];
  vi.spyOn(RemoteConfigService, 'getBoolean').mockImplementation((key) => key === 'inappReviewActive');
  vi.spyOn(RemoteConfigService, 'getJson').mockImplementation((key) =>
    key === 'inappReviewConfigs' ? { numberOfSections: 3, daysAfterLastReview: 30 } : {},
  );
  await app.signIn();
  await app.start();
  // Counting is asynchronous. Without this wait, the test's own starts could overlap with the one
  // from app.start().
  await vi.waitFor(async () => expect(await starts()).toBe(1));
});

afterEach(() => void vi.restoreAllMocks());

async function countStart() {
  app.dispatch(updateAppReviewSections());
  // dispatch returns before the saga has written to storage, so this gives it a moment to finish.
  await new Promise((resolve) => setTimeout(resolve, 20));
}

test('the third start asks for an opinion, and "yes" opens the rating and pauses the question for a month', async () => {
  await countStart();
  expect([await starts(), isWanted()]).toEqual([2, false]);
  await countStart();
  // The third start asks and sets the counter back to 0.
  expect([await starts(), isWanted()]).toEqual([0, true]);
  const answer = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
  await answer('Não');
  expect(isWanted()).toBe(false);
  // After a "no", going home again must not bring the question back.
  replaceToHome();
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(screen.queryByText(QUESTION)).toBeNull();

  // Raises the question by hand, as the counter is at 0 again and would need three more starts.
  app.dispatch(updateModalVisibility(true));
  await answer('Sim');
  await vi.waitFor(() => expect(sandbox.events('storeReview')).toHaveLength(1));

  const likedDaysAgo = (days: number) =>
    StorageService.setObject(INAPP_REVIEW_LAST_DATE, dayjs().subtract(days, 'day').toISOString());
  // Exactly 30 days is not enough, because the comparison is strict and goes by whole days; 31
  // days is the first to ask.
  await likedDaysAgo(30);
  await countStart();
  expect(isWanted()).toBe(false);
  await likedDaysAgo(31);
  await countStart();
  expect(isWanted()).toBe(true);
});
