/**
 * Whether a browser should complete the request even if the page closes or reloads. Browsers limit all such bodies
 * together to 64 KiB.
 */
const canKeepAlive = ({ method = 'GET', body }: RequestInit) =>
  method !== 'GET' && (!body || (typeof body === 'string' && body.length < 4096));

let runningCount = 0;
let lastEndAt = 0;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Resolves once no request has run for this long. */
export async function waitForQuietNetwork(quietMs: number) {
  while (runningCount > 0 || Date.now() - lastEndAt < quietMs) await pause(quietMs / 4);
}

/**
 * Sends a request and reads the response's text, both within the time limit. Rejects without a response, and for a web
 * page from a captive portal or a proxy in place of the back-end's response.
 */
export async function fetchText(url: string, options: RequestInit, timeoutMs: number) {
  const end = new AbortController();
  const timer = setTimeout(() => end.abort(), timeoutMs);
  runningCount++;
  try {
    const response = await fetch(url, { ...options, signal: end.signal, keepalive: canKeepAlive(options) });
    const { ok, status, headers } = response;
    const text = await response.text();
    if (ok && /^\s*</.test(text)) throw new Error('a web page');
    return { ok, status, headers, text };
  } catch (cause) {
    throw new Error(end.signal.aborted ? `timeout of ${timeoutMs}ms exceeded` : 'Network Error', { cause });
  } finally {
    clearTimeout(timer);
    runningCount--;
    lastEndAt = Date.now();
  }
}
