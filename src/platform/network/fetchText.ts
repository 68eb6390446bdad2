/**
 * Browsers reject a request that brings the bodies of all running keepalive requests above 64 KiB. Each character takes
 * up to three bytes.
 */
const MAX_KEEPALIVE_LENGTH = 20_000;
let keepaliveLength = 0;

let runningCount = 0;
let lastEndAt = 0;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Resolves once no request has run for this long. */
export async function waitForQuietNetwork(quietMs: number) {
  while (runningCount > 0 || Date.now() - lastEndAt < quietMs) await pause(quietMs / 4);
}

interface Options {
  readonly method?: string;
  readonly headers: Headers | Record<string, string>;
  readonly body?: string | undefined;
}

/**
 * Sends a request and reads the response's text, both within the time limit. Rejects without a response, and for a web
 * page from a captive portal or a proxy in place of the back-end's response. A browser completes short changes even if
 * the page closes or reloads.
 */
export async function fetchText(url: string, options: Options, timeoutMs: number) {
  const { method = 'GET', body = '' } = options;
  const keepalive = method !== 'GET' && keepaliveLength + body.length <= MAX_KEEPALIVE_LENGTH;
  const reservedLength = keepalive ? body.length : 0;
  const end = new AbortController();
  const timer = setTimeout(() => end.abort(), timeoutMs);
  keepaliveLength += reservedLength;
  runningCount++;
  try {
    const response = await fetch(url, { ...options, signal: end.signal, keepalive });
    const { ok, status, headers } = response;
    // Phones keep a byte order mark, which `JSON.parse` rejects.
    const text = (await response.text()).replace(/^\uFEFF/, '');
    if (ok && /^\s*</.test(text)) throw new Error('a web page');
    return { ok, status, headers, text };
  } catch (cause) {
    throw new Error(end.signal.aborted ? `timeout of ${timeoutMs}ms exceeded` : 'Network Error', { cause });
  } finally {
    clearTimeout(timer);
    keepaliveLength -= reservedLength;
    runningCount--;
    lastEndAt = Date.now();
  }
}
