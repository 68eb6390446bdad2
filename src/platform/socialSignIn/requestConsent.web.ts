const POLL_MS = 100;
const WINDOW = 'popup,width=480,height=680';

const randomText = () =>
  [...crypto.getRandomValues(new Uint8Array(16))].map((byte) => byte.toString(16).padStart(2, '0')).join('');

/** Returns the popup's address; empty while it shows a page of another origin. */
function addressOf(opened: Window) {
  try {
    return opened.location.href;
  } catch {
    return '';
  }
}

async function waitForReturn(opened: Window, returnPage: string) {
  while (!opened.closed) {
    const address = addressOf(opened);
    if (address.startsWith(`${returnPage}?`)) {
      opened.close();
      return new URL(address).searchParams;
    }
    await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  }
  throw new Error('cancel');
}

export async function requestConsent(page: string, clientId: string) {
  const state = randomText();
  // An empty page, since the popup closes as soon as it gets there.
  const returnPage = `${location.origin}/signed-in.html`;
  const query = new URLSearchParams({ response_type: 'code', client_id: clientId, redirect_uri: returnPage, state });
  // Browsers open popups only directly after a press, so nothing may be awaited before.
  const opened = window.open(`${page}?${query}`, 'consent', WINDOW);
  if (!opened) throw new Error('blocked');
  const answer = await waitForReturn(opened, returnPage);
  if (answer.get('state') !== state) throw new Error('state_mismatch');
  const code = answer.get('code');
  if (!code) throw new Error(answer.get('error') ?? 'no code');
  return code;
}
