import { call, takeLeading } from 'typed-redux-saga';

import settings from '#settings';
import { pushToWebView } from '@/core/navigation/openPage';
import { guarded } from '@/core/saga';
import { deviceInfo } from '@/platform/device/deviceInfo';

import { ACTION_CHECK_FLOW_USER } from './actions';

function* handleCheckFlowUser() {
  const address = `${settings.URL_WEBVIEW_NUR}?appVersion=${deviceInfo.appVersion}`;
  yield* call(pushToWebView, address, 'nur-webview:title');
}

export function* nurOfferSaga() {
  yield* takeLeading(ACTION_CHECK_FLOW_USER, guarded(handleCheckFlowUser));
}
