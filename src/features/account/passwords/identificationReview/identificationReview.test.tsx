/*
 * Drives the review through dispatched actions, with a sandbox answering for the back-end, and
 * checks screens, toasts, stored photos and state. The first test follows one review from the form
 * to the login stack's home, with a failure before each success. The second covers a failed save
 * and the events that must delete the photos. Photos live in storage shared by the tests, so they
 * are removed after each one.
 */
import { runSaga, stdChannel } from 'redux-saga';

import { startApp } from '@/core/app/actions';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { submitTo } from '@/core/form/submitTo';
import { LOGIN_STACK } from '@/core/navigation/loginStack';
import { StorageService } from '@/core/storage/StorageService';
import { account } from '@/features/account';
import { secureFiles } from '@/platform/storage/secureFiles';

import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { fetchLoggedUser } from '../../customer/actions';
import { fetchRecoveryPasswordData } from '../forgotPassword/actions';
import {
  ACTION_VALIDATE_USER_DATA,
  addBackPhoto,
  addFrontPhoto,
  addSelfie,
  completeFlowModal,
  type RegistrationFacts,
  sendPhotosToSap,
} from './actions';
import { forgotPasswordIdentificationReviewSaga } from './forgotPasswordIdentificationReviewSaga';

const { SCREEN } = LOGIN_STACK;
const { FRONT_PHOTO, BACK_PHOTO, SELFIE } = ZOVStorageEnum;
const SEND = '/api/ecommerce/:brand/client/recovery/photo/password';
const ana = '52998224725';

const sandbox = useSandbox();
const app = testApp(sandbox, [account]);
const { dispatch } = app;
const review = () => app.state().forgotPasswordIdentificationReview;
const photos = () => Promise.all([FRONT_PHOTO, BACK_PHOTO, SELFIE].map((key) => StorageService.getString(key)));
/**
 * Resolves with what the saga reports for this photo, as the camera screen does.
 */
const savePhoto = (add: typeof addFrontPhoto | typeof addBackPhoto | typeof addSelfie, photo: string) =>
  new Promise<boolean>((resolve) => dispatch(add(photo, resolve)));
const saveAllPhotos = async () => {
  for (const add of [addFrontPhoto, addBackPhoto, addSelfie]) expect(await savePhoto(add, 'cGhvdG8=')).toBe(true);
};
/**
 * Removal runs in a saga after the dispatch, so this polls until all three keys are empty.
 */
const noPhotos = () => vi.waitFor(async () => expect(await photos()).toEqual([null, null, null]));

/**
 * Name and birth date are those of the account, while e-mail and phone are new ones. The date is
 * turned into the form's format: '1990-05-17' becomes '17/05/1990'.
 */
const facts = () => {
  const { firstName, birthDate } = sandbox.world.accounts.byCpf(ana)!;
  const [year, month, day] = birthDate.slice(0, 10).split('-');
  const cellphone = '(11) 98765-4329';
  return { firstName, email: 'nova@example.com', cellphone, birthDate: `${day}/${month}/${year}` };
};
const submit = (data: RegistrationFacts) => submitTo(dispatch, ACTION_VALIDATE_USER_DATA, data);

afterEach(() => Promise.all([FRONT_PHOTO, BACK_PHOTO, SELFIE].map((key) => StorageService.remove(key))));

test('matching data and photos start one review', async () => {
  dispatch(fetchRecoveryPasswordData(ana));
  await app.shown(SCREEN.METHOD_SELECTION);
  // Only the date is wrong, so the matching name must come back without an error.
  expect(await submit({ ...facts(), birthDate: '01/02/1990' })).toMatchObject({
    firstName: undefined,
    birthDate: 'Data de nascimento não confere com o cadastro',
  });
  sandbox.fail('/api/ecommerce/:brand/client/validate/info/method/recovery');
  // A failure that names no field gives undefined, just as success does. The toast and the loading
  // flag tell the two apart.
  expect(await submit(facts())).toBeUndefined();
  // Emptying the toasts here lets the later check see only the one from sending.
  expect([app.toasts.splice(0), review().isLoadingUserData]).toEqual([['unexpected:error'], false]);
  sandbox.heal();
  expect(await submit(facts())).toBeUndefined();
  await app.shown(SCREEN.DOCUMENT_FRONT_WARNING);

  await saveAllPhotos();
  sandbox.fail(SEND);
  dispatch(sendPhotosToSap());
  await vi.waitFor(() => expect(app.toasts).toEqual(['unexpected:error']));
  // A failed request must leave the photos in place, or the customer could not try again without
  // retaking them.
  expect(await photos()).not.toContain(null);
  expect(review()).toMatchObject({ isSendingData: false, isFlowComplete: true });

  sandbox.heal();
  // The second press arrives while the first request is running and is dropped. With the failed
  // attempt before it, that makes two requests in all, not three.
  for (let presses = 0; presses < 2; presses++) dispatch(sendPhotosToSap());
  await app.shown(SCREEN.HOME);
  await noPhotos();
  expect(sandbox.requests('recovery/photo')).toHaveLength(2);
  // Success sets isFlowComplete to false, and it stays so until completeFlowModal is dispatched.
  expect(review()).toMatchObject({ isSendingData: false, isFlowComplete: false });
  expect(sandbox.world.accounts.byCpf(ana)?.account.userInfoStatus).toBe('RP1');
  dispatch(completeFlowModal());
  expect(review().isFlowComplete).toBe(true);
});

test('a failure to save a photo is shown, and no photo outlives the review', async () => {
  // Only the first write fails, so saving all photos below works again.
  const setItem = vi.spyOn(secureFiles, 'setItem').mockRejectedValueOnce(new Error('no space left'));
  onTestFinished(() => setItem.mockRestore());
  expect(await savePhoto(addFrontPhoto, 'cGhvdG8=')).toBe(false);
  expect(app.toasts).toEqual(['base-capture-screen:photo-failed']);

  await saveAllPhotos();
  // Photos must not end up in the browser's plain localStorage.
  expect(localStorage.length).toBe(0);
  // Runs only this saga: others that start with the app would outlive the test.
  const channel = stdChannel();
  // It has a channel of its own, so startApp reaches this saga alone, while the actions it puts
  // still go to the app's store.
  const running = runSaga({ channel, dispatch, getState: app.state }, forgotPasswordIdentificationReviewSaga);
  channel.put(startApp());
  await noPhotos();
  running.cancel();
  // The photos are saved anew to show that loading the signed-in customer deletes them as well.
  await saveAllPhotos();
  await app.signIn(ana);
  dispatch(fetchLoggedUser());
  await noPhotos();
});
