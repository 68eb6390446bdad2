import type { IncomingHttpHeaders } from 'node:http';

import type { Accounts } from './accounts.ts';
import type { Brand } from './data/brands.ts';
import type { Customer } from './data/customers.ts';
import type { Products } from './products.ts';
import type { LiveChannel } from './stomp.ts';

export interface Call {
  readonly method: string;
  readonly path: string;
  /** The parts of the path that the route names with a colon, and '*' for its rest. */
  readonly params: Readonly<Record<string, string>>;
  readonly query: URLSearchParams;
  readonly headers: IncomingHttpHeaders;
  /** Parsed JSON or form; otherwise the text as it came. Nothing when the body is empty. */
  readonly body: any;
  /** Where the app found this back-end, for links in messages; JSON answers write `{origin}` instead. */
  readonly origin: string;
  /** Whose bearer token the request carries, when it is valid. */
  readonly customer?: Customer;
}

export interface Answer {
  readonly status: number;
  /**
   * Sent as JSON, unless it is a text or a buffer whose `content-type` the headers give.
   * In JSON `{origin}` becomes the address where the app found this back-end: `{origin}/api/image/apple.svg`.
   */
  readonly body?: unknown;
  readonly headers?: Record<string, string>;
}

export type Handler = (call: Call) => Answer | Promise<Answer>;

/** From method and path to what answers, such as 'GET /api/store/:brand/stores/:id' or 'GET /web/blog/*'. */
export type Routes = Record<string, Handler>;

/** One area of the back-end. What it remembers lives in the function's own variables or in the world. */
export type Feature = (world: World) => Routes;

/** What happens to the answers of a path instead of reaching the app as they are. */
export interface Fault {
  /** Written like a route, with or without a method; '?storeId=103' behind it means only the requests that say so. */
  readonly path: string;
  /** Answers this without doing what was asked. */
  readonly status?: number;
  readonly body?: unknown;
  readonly delayMs?: number;
  /** Does what was asked, and answers so much later. */
  readonly holdMs?: number;
  /** Does what was asked, then ends the connection without an answer. */
  readonly drop?: boolean;
  /** How many requests it meets; all when absent. */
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
  /** The code that the text holds. */
  readonly code?: string;
  readonly link?: string;
}

/** A feature in the settings file. */
interface Switch {
  readonly isActive: boolean;
  /** For chosen customers only, as long as it is tried out. */
  readonly isBeta?: boolean;
  readonly [field: string]: unknown;
}

/** What every world has before the features start. */
export interface EmptyWorld {
  /** The address of this back-end, without a trailing slash. */
  url: string;
  readonly brand: Brand;
  readonly accounts: Accounts;
  /** What the shops sell, with prices and stock. */
  readonly products: Products;
  readonly live: LiveChannel;

  /** The settings file. A feature adds the fields that it reads. */
  readonly settings: Record<string, unknown> & { features: Record<string, Switch> };
  /** The theme file's entries. */
  readonly themes: unknown[];
  /** Remote configuration: each value is sent as text, objects as JSON. */
  readonly remoteConfig: Record<string, unknown>;
  /** The e-commerce back-end's feature list. */
  readonly featureToggles: Record<string, unknown>;
  /** Information files by name, without ".json". */
  readonly information: Record<string, unknown>;

  readonly tracked: Tracked[];
  readonly messages: Message[];
  readonly faults: Fault[];
  /** Method and path of every request, in order. */
  readonly requests: string[];
  /** Requests that no route knows, and handlers that broke: method and path, never a body. */
  readonly log: string[];
  readonly note: (line: string) => void;
  /** "Sends" an SMS or an e-mail: it appears under /__messages. */
  readonly send: (message: Omit<Message, 'time'>) => void;
}

/**
 * All state of one running back-end. A feature whose state others need adds a field, and fills it when it starts:
 * `declare module '../routes.ts' { interface World { carts: Map<string, Cart> } }`
 */
export interface World extends EmptyWorld {}

export const ok = (body: unknown = {}): Answer => ({ status: 200, body });

/** The e-commerce back-end wraps what it answers. */
export const content = (body: unknown): Answer => ok({ content: body });

/** A list was asked for in an order that nobody knows. */
export const unknownOrder: Answer = { status: 400, body: { message: 'unknown order' } };

/** A refusal of the sign-in server. "Bad credentials" and "Bad password" reach the app's form; others end its session. */
export const unauthorized = (description: string): Answer => ({
  status: 401,
  body: { details: { error: 'unauthorized', error_description: description } },
});

/** For what only a signed-in customer may ask. */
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
  // Fixed parts are tried before named ones, and those before a rest.
  const order = key.replace(/:\w+/g, '\uFFFE').replace('*', '\uFFFF');
  return { order, pattern: new RegExp(`^${source}$`), names, target };
}

/** Finds what belongs to a method and a path as it was sent; throws when a part of the path can't be decoded. */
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
