/*
 * Runs an HTTP server on the local machine that answers from one in-memory `World`. `startSandbox`
 * starts the features, builds a router from their routes and then listens. `handle` settles
 * preflights and files of the web build itself and passes other requests to `answer`, which reads
 * the body, applies a fault, finds the route and calls its handler; `reply` writes the result.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';

import { features } from './features/index.ts';
import { type Answer, type Call, type Fault, type Handler, router, type World } from './routes.ts';
import { webPages } from './webPages.ts';
import { createWorld, type Options, startFeatures } from './world.ts';

/** Enough for a photo of an identity document as text. */
const largestBody = 10 * 1024 * 1024;
const methods = 'GET, POST, PUT, PATCH, DELETE, OPTIONS';

const failure = (status: number, message: string): Answer => ({ status, body: { message } });

/**
 * Returns undefined for a body over the limit. An empty body gives an empty buffer, which is
 * truthy, so the caller's `!body` catches the oversized ones alone.
 */
async function bodyOf(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    // Reads the rest too: a client that is still sending would miss the response.
    if (size <= largestBody) chunks.push(chunk);
  }
  return size <= largestBody ? Buffer.concat(chunks) : undefined;
}

/**
 * The check for empty text comes first because `JSON.parse('')` throws, even though a request may
 * name a JSON type and send nothing. In a form the last of repeated names wins: 'a=1&a=2' gives {
 * a: '2' }.
 */
function parse(text: string, type = '') {
  if (!text) return undefined;
  if (type.includes('json')) return JSON.parse(text) as unknown;
  return type.includes('x-www-form-urlencoded') ? Object.fromEntries(new URLSearchParams(text)) : text;
}

/** Returns the address that the app used, since a proxy may stand between. */
function originOf(world: World, { headers }: IncomingMessage) {
  // Accepts hosts such as 'localhost:8080' or '[::1]:8080'. The result is put into finished JSON
  // text, which a quote in it would break.
  return /^[\w.:[\]-]+$/.test(headers.host ?? '') ? `http://${headers.host}` : world.url;
}

/** Whether a fault affects this request. */
function meets({ path }: Fault, request: string, query: URLSearchParams) {
  // '/api/x?storeId=103' splits into the route '/api/x' and the wanted query 'storeId=103'. As
  // that route names no method, 'GET /api/x' is cut to '/api/x' before matching.
  const [route = '', wanted = ''] = path.split('?');
  return (
    !!router([[route, true]])(route.includes(' ') ? request : request.replace(/^\S+ /, '')) &&
    [...new URLSearchParams(wanted)].every(([name, value]) => query.get(name) === value)
  );
}

/** Returns the response to a request; undefined when a fault drops it. */
async function answer(world: World, find: ReturnType<typeof router<Handler>>, request: IncomingMessage) {
  const { method = 'GET', url = '/', headers } = request;
  // The captured group keeps later question marks: '/a?b=1?c' gives '/a' and 'b=1?c'.
  const [path = '/', search = ''] = url.split(/\?(.*)/s);
  const named = `${method} ${path}`;
  world.requests.push(named);

  const body = await bodyOf(request);
  if (!body) return failure(413, 'too large');

  const query = new URLSearchParams(search);
  // The first match wins, so at most one fault affects a request.
  const fault = world.faults.find((one) => meets(one, named, query));
  // Faults are readonly, so a copy with one fewer takes the place: `times` 2 becomes 1, and then
  // the entry goes. No `await` lies between finding and replacing, so simultaneous requests can't
  // share the last use.
  if (fault?.times !== undefined) {
    const left = { ...fault, times: fault.times - 1 };
    world.faults.splice(world.faults.indexOf(fault), 1, ...(left.times > 0 ? [left] : []));
  }
  if (fault?.delayMs) await sleep(fault.delayMs);
  // Returns before the route is looked up, so a fault can also answer for a path without one.
  if (fault?.status) return { status: fault.status, body: fault.body ?? { message: 'fault' } };

  let parsed: unknown;
  let found: ReturnType<typeof find>;
  try {
    found = find(named);
    parsed = parse(body.toString(), headers['content-type']);
  } catch {
    return failure(400, 'unreadable request');
  }
  if (!found) {
    world.note(`404 ${named}`);
    return failure(404, 'unknown address');
  }
  const call: Call = {
    method,
    path,
    params: found.params,
    query,
    headers,
    body: parsed,
    origin: originOf(world, request),
    customer: world.accounts.fromHeader(headers.authorization),
  };
  try {
    // Awaited inside the `try` so that a rejected promise becomes a 500 too. The handler's changes
    // are in place before `holdMs` begins; if it throws, neither `holdMs` nor `drop` applies.
    const given = await found.target(call);
    if (fault?.holdMs) await sleep(fault.holdMs);
    return fault?.drop ? undefined : given;
  } catch (error) {
    world.note(`500 ${named} ${error instanceof Error ? error.stack : String(error)}`);
    return failure(500, 'the sandbox broke');
  }
}

function reply(response: ServerResponse, { status, body, headers }: Answer, origin = '') {
  const plain = typeof body === 'string' || body instanceof Uint8Array;
  if (body !== undefined && !plain) response.setHeader('content-type', 'application/json; charset=utf-8');
  // `JSON.stringify(undefined)` returns undefined, hence the `?.`: such an answer has no body.
  // Text and buffers go out unchanged, with `{origin}` left as it is.
  response.writeHead(status, headers).end(plain ? body : JSON.stringify(body)?.replaceAll('{origin}', origin));
}

/** Starts the local back-end. With `webRoot` it also serves the web build in that folder, on the same origin. */
export async function startSandbox(port = 0, webRoot = '', options: Options = {}) {
  const world = createWorld(options);
  // The router throws when two routes differ only in parameter names, such as 'GET /a/:x' and 'GET
  // /a/:y', so a clash stops the start before the port is opened.
  const find = router(startFeatures(world, features).flatMap(Object.entries<Handler>));
  world.web = webPages(webRoot);
  world.find = find;
  const handle = async (request: IncomingMessage, response: ServerResponse) => {
    const { method, url = '/' } = request;
    // Tests start one back-end after the other on the same port, where a reused connection would be dead.
    response.shouldKeepAlive = false;
    response.setHeader('access-control-allow-origin', '*');
    if (method === 'OPTIONS') {
      response.setHeader('access-control-allow-methods', methods);
      // Echoes the requested names because a '*' doesn't cover `authorization` in browsers.
      response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*');
      response.writeHead(204).end();
    } else if (webRoot && !/^\/(api|web|__\w+)(\/|\?|$)/.test(url)) {
      // '/stores' and '/apis' come here, while '/api?x=1' and '/__messages' go to `answer`.
      // Requests served here meet no faults and aren't recorded by `answer`.
      reply(response, world.serveWeb(url, request.headers));
    } else {
      const given = await answer(world, find, request);
      if (given) reply(response, given, originOf(world, request));
      else response.destroy();
    }
  };

  // Counts requests until `handle` settles, including the time that a fault delays or holds them.
  let unanswered = 0;
  const server = createServer((request, response) => {
    unanswered++;
    handle(request, response)
      .catch(() => {
        // The path can't be decoded, or the request ended early.
        if (response.headersSent) response.destroy();
        else reply(response, failure(400, 'unreadable request'));
      })
      .finally(() => unanswered--);
  });
  world.live.attach(server);
  // A port in use is reported as an 'error' event and not thrown, so the promise needs that
  // listener to reject.
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, '127.0.0.1', resolve);
  });
  // With port 0 the real port is known only once the server listens.
  world.url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

  return {
    url: world.url,
    world,
    hasAnswered: () => unanswered === 0,
    async stop() {
      world.live.close();
      // `close` calls back after the last connection has ended, so the open ones are cut before
      // waiting. `closeAllConnections` leaves out upgraded sockets, which is why the live channel
      // is closed separately.
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      await closed;
    },
  };
}
