/*
 * Gathers context for reports and hands errors, messages and timings to the vendor channel. The
 * options, the breadcrumbs and one current scope are shared by the whole module, and without
 * options nothing is handed on. Messages and exceptions go through `send`, which samples them and
 * merges the scopes. Transactions form a tree of timings that its root hands over under a sampling
 * rate of its own.
 */
import { sendToVendor } from '../vendors/sendToVendor';

export interface Breadcrumb {
  readonly type?: string;
  readonly category?: string;
  readonly message?: string;
  readonly data?: unknown;
}
export interface CrashReporterOptions {
  readonly dsn: string;
  readonly environment: string;
  readonly sampleRate?: number;
  readonly tracesSampleRate?: number;
  readonly attachStacktrace?: boolean;
  readonly enableAutoSessionTracking?: boolean;
  readonly maxBreadcrumbs?: number;
  readonly debug?: boolean;
  readonly ignoreErrors?: readonly string[];
  readonly beforeBreadcrumb?: (breadcrumb: Breadcrumb) => Breadcrumb | null;
}

/** Context attached to a report. */
export class Scope {
  user: { readonly id?: string; readonly username?: string } | null = null;
  tags: Record<string, string> = {};
  contexts: Record<string, unknown> = {};

  setContext(name: string, context: unknown) {
    this.contexts[name] = context;
    return this;
  }

  /**
   * Assigns new objects instead of emptying the old ones, so data already taken from the scope
   * stays intact.
   */
  clear() {
    this.user = null;
    this.tags = {};
    this.contexts = {};
  }
}

/** A measured operation. Sent when its outermost transaction finishes. */
export class Transaction {
  private readonly startedAt = Date.now();
  private readonly children: Transaction[] = [];
  /**
   * Stays 0 until `finish`, so children must finish before their root to be reported with a
   * duration.
   */
  private milliseconds = 0;
  private status: number | undefined;

  readonly name: string;
  readonly op: string;
  private readonly parent: Transaction | undefined;

  constructor(name: string, op: string, parent?: Transaction) {
    this.name = name;
    this.op = op;
    this.parent = parent;
  }

  startChild(op: string, description = '') {
    const child = new Transaction(description, op, this);
    this.children.push(child);
    return child;
  }

  setHttpStatus(status: number | undefined) {
    this.status = status;
  }

  /**
   * A child only records its time here; the root also draws the sample and sends the whole tree.
   * Without a `tracesSampleRate` the rate is 0 and nothing is sent.
   */
  finish() {
    this.milliseconds = Date.now() - this.startedAt;
    if (this.parent || !options || Math.random() >= (options.tracesSampleRate ?? 0)) return;
    sendToVendor('sentry', 'transaction', this.report());
  }

  /**
   * Calls itself for the children, so nested operations become nested spans.
   */
  private report(): object {
    const { name, op, milliseconds, status, children } = this;
    return { name, op, milliseconds, status, spans: children.map((child) => child.report()) };
  }
}

let options: CrashReporterOptions | undefined;
let breadcrumbs: Breadcrumb[] = [];
const currentScope = new Scope();

interface Description {
  readonly name: string;
  readonly message: string;
  readonly stack?: string | undefined;
  readonly cause?: Description;
}

/**
 * Turns a thrown value into plain data, following the chain of causes. A thrown text "x" becomes
 * the name "string" with the message "x".
 */
const describe = (error: unknown): Description =>
  error instanceof Error
    ? {
        name: error.name,
        message: error.message,
        ...(options?.attachStacktrace && { stack: error.stack }),
        ...(error.cause !== undefined && { cause: describe(error.cause) }),
      }
    : { name: typeof error, message: String(error) };

function send(event: string, what: object, scope: Scope) {
  // The random number is at least 0 and below 1: a rate of 1 sends every report, 0 sends none, and
  // 0.25 about a quarter.
  if (!options || Math.random() >= (options.sampleRate ?? 1)) return;
  const { user } = currentScope;
  // On equal keys the given scope wins over the current one.
  const tags = { ...currentScope.tags, ...scope.tags };
  const contexts = { ...currentScope.contexts, ...scope.contexts };
  sendToVendor('sentry', event, { ...what, environment: options.environment, user, tags, contexts, breadcrumbs });
}

/** Stores and sends nothing before `start`. */
export const crashReporter = {
  // Starting again replaces the options and drops the breadcrumbs, but keeps the current scope.
  start(given: CrashReporterOptions) {
    options = given;
    breadcrumbs = [];
  },
  setUser(user: Scope['user']) {
    currentScope.user = user;
  },
  setTag(key: string, value: string) {
    currentScope.tags[key] = value;
  },
  setContext(name: string, context: unknown) {
    currentScope.setContext(name, context);
  },
  clearScope() {
    currentScope.clear();
  },
  addBreadcrumb(breadcrumb: Breadcrumb) {
    if (!options) return;
    // The hook can change a breadcrumb, or drop it by returning null.
    const kept = options.beforeBreadcrumb ? options.beforeBreadcrumb(breadcrumb) : breadcrumb;
    // Keeps the newest ones: with the default limit, the 101st pushes out the first. A new array
    // is made, so one already handed to a report doesn't change.
    if (kept) breadcrumbs = [...breadcrumbs, kept].slice(-(options.maxBreadcrumbs ?? 100));
  },
  captureMessage(message: string) {
    send('message', { message }, currentScope);
  },
  captureException(error: unknown, scope: Scope) {
    const what = describe(error);
    // A part of the message is enough to ignore an error; the messages of its causes aren't
    // searched.
    if (!options?.ignoreErrors?.some((ignored) => what.message.includes(ignored))) {
      send('exception', what, scope);
    }
  },
  startTransaction: (name: string, op: string) => new Transaction(name, op),
};
