import type { IncomingHttpHeaders } from 'node:http';

import type { Accounts } from './accounts.ts';
import type { Brand } from './data/brands.ts';
import type { Customer } from './data/customers.ts';
import type { Products } from './products.ts';
import type { LiveChannel } from './stomp.ts';

export interface Call {
  readonly method: string;
  readonly path: string;
  /** Values of the route's `:named` parts, and of '*' for the rest of the path. */
  readonly params: Readonly<Record<string, string>>;
  readonly query: URLSearchParams;
  readonly headers: IncomingHttpHeaders;
  /** Parsed JSON or form, or the plain text; undefined for an empty body. */
  readonly body: any;
  /** Address at which the app reached this back-end, for links in messages. JSON responses use `{origin}` instead. */
  readonly origin: string;
  /** Customer of a valid bearer token. */
  readonly customer?: Customer;
}

export interface Answer {
  readonly status: number;
  /**
   * Sent as JSON, unless it is text or a buffer with a `content-type` in the headers. In JSON `{origin}` is replaced by
   * the address at which the app reached this back-end: `{origin}/api/image/apple.svg`.
   */
  readonly body?: unknown;
  readonly headers?: Record<string, string>;
}

export type Handler = (call: Call) => Answer | Promise<Answer>;

/** Handlers by method and path, such as 'GET /api/store/:brand/stores/:id' or 'GET /web/blog/*'. */
export type Routes = Record<string, Handler>;

/** Returns the routes of one feature. Its state lives in the function's own variables or in the world. */
export type Feature = (world: World) => Routes;

/** Changes how the back-end responds to a path. */
export interface Fault {
  /**
   * Written like a route, with or without a method. A query, such as '?storeId=103', restricts it to requests that
   * contain it.
   */
  readonly path: string;
  /** Responds with this status and doesn't carry the request out. */
  readonly status?: number;
  readonly body?: unknown;
  readonly delayMs?: number;
  /** Carries the request out, and responds this much later. */
  readonly holdMs?: number;
  /** Carries the request out, then closes the connection without a response. */
  readonly drop?: boolean;
  /** Number of requests that it affects; all when undefined. */
  readonly times?: number;
}

export interface Tracked {
  readonly time: string;
  readonly sdk: string;
  readonly event: string;
  readonly payload: unknown;
}

export interface Message {
  readonly time: string;
  readonly kind: 'sms' | 'email';
  readonly to: string;
  readonly text: string;
  /** Code in the text. */
  readonly code?: string;
  readonly link?: string;
}

/** A feature flag in the settings file. */
interface Switch {
  readonly isActive: boolean;
  /** Whether it is on for selected customers only. */
  readonly isBeta?: boolean;
  readonly [field: string]: unknown;
}

/** Fields of the world before the features start. */
export interface EmptyWorld {
  /** Address of this back-end, without a trailing slash. */
  url: string;
  readonly brand: Brand;
  readonly accounts: Accounts;
  /** Products of the shops, with prices and stock. */
  readonly products: Products;
  readonly live: LiveChannel;

  /** The settings file. Each feature adds its fields. */
  readonly settings: Record<string, unknown> & { features: Record<string, Switch> };
  /** Entries of the theme file. */
  readonly themes: unknown[];
  /** Remote configuration. Values are sent as text, objects as JSON. */
  readonly remoteConfig: Record<string, unknown>;
  /** Feature toggles of the e-commerce back-end. */
  readonly featureToggles: Record<string, unknown>;
  /** Information files by name, without ".json". */
  readonly information: Record<string, unknown>;

  readonly tracked: Tracked[];
  readonly messages: Message[];
  readonly faults: Fault[];
  /** Method and path of every request, oldest first. */
  readonly requests: string[];
  /** Method and path of requests without a route and of failed handlers, never a body. */
  readonly log: string[];
  readonly note: (line: string) => void;
  /** "Sends" an SMS or an e-mail: it appears under /__messages. */
  readonly send: (message: Omit<Message, 'time'>) => void;
}

/**
 * All state of a running back-end. A feature that shares its state adds a field and fills it at its start: `declare
 * module '../routes.ts' { interface World { carts: Map<string, Cart> } }`
 */
export interface World extends EmptyWorld {}

export const ok = (body: unknown = {}): Answer => ({ status: 200, body });

/** Wraps a body like the e-commerce back-end does. */
export const content = (body: unknown): Answer => ok({ content: body });

/** Response to a list request with an unknown order. */
export const unknownOrder: Answer = { status: 400, body: { message: 'unknown order' } };

/**
 * A refusal of the sign-in server. The app shows "Bad credentials" and "Bad password" in its form; any other ends its
 * session.
 */
export const unauthorized = (description: string): Answer => ({
  status: 401,
  body: { details: { error: 'unauthorized', error_description: description } },
});

/** Wraps a handler that needs a signed-in customer. */
export const signedIn =
  (answer: (call: Call & { customer: Customer }) => Answer | Promise<Answer>): Handler =>
  (call) =>
    call.customer ? answer({ ...call, customer: call.customer }) : unauthorized('Invalid access token');

interface Route<T> {
  readonly order: string;
  readonly pattern: RegExp;
  readonly names: readonly string[];
  readonly target: T;
}

function route<T>(key: string, target: T): Route<T> {
  const names: string[] = [];
  const source = key.replace(/:(\w+)|\*|[.+?^${}()|[\]\\]/g, (found, name?: string) => {
    if (!name && found !== '*') return `\\${found}`;
    names.push(name ?? '*');
    return name ? '([^/]+)' : '(.*)';
  });
  // Fixed parts match before named ones, and these before '*'.
  const order = key.replace(/:\w+/g, '\uFFFE').replace('*', '\uFFFF');
  return { order, pattern: new RegExp(`^${source}$`), names, target };
}

/**
 * Returns a function that finds the target for a method and path. It throws when a part of the path can't be decoded.
 */
export function router<T>(entries: readonly (readonly [key: string, target: T])[]) {
  const routes = entries.map(([key, target]) => route(key, target)).toSorted((a, b) => (a.order < b.order ? -1 : 1));
  const twice = routes.find(({ order }, i) => order === routes[i + 1]?.order);
  if (twice) throw new Error(`two answers to ${twice.pattern.source}`);
  return (request: string) => {
    for (const { pattern, names, target } of routes) {
      const values = pattern.exec(request);
      if (values) {
        return {
          target,
          params: Object.fromEntries(names.map((name, i) => [name, decodeURIComponent(values[i + 1]!)])),
        };
      }
    }
    return undefined;
  };
}
