import { randomUUID } from 'node:crypto';
import { DatabaseSync, type StatementSync } from 'node:sqlite';

import type { Answers, Platform } from './nativeModules';
import { permissionCheck } from './permissions';

type Listener = (...details: unknown[]) => void;

class EventEmitter {
  listeners: Record<string, Set<Listener>> = {};
  addListener(event: string, listener: Listener) {
    (this.listeners[event] ??= new Set()).add(listener);
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners[event]?.delete(listener);
  }
  emit(event: string, ...details: unknown[]) {
    this.listeners[event]?.forEach((listener) => listener(...details));
  }
}
class SharedObject extends EventEmitter {
  release() {}
}

/** A file that doesn't exist. */
class NoFile extends SharedObject {
  validatePath() {}
}

class NativeDatabase extends SharedObject {
  readonly file = new DatabaseSync(':memory:');
  constructor() {
    super();
    this.file.exec('CREATE TABLE storage (key TEXT PRIMARY KEY NOT NULL, value TEXT)');
    // Skips the partner programme's tour, which would cover the first page of each journey.
    this.file.prepare('INSERT INTO storage VALUES (?, ?)').run('@TOUR_EMBEDDED', 'true');
  }
  async initAsync() {}
  async execAsync(source: string) {
    this.file.exec(source);
  }
  async prepareAsync(statement: NativeStatement, source: string) {
    statement.prepared = this.file.prepare(source);
  }
}
class NativeStatement extends SharedObject {
  prepared!: StatementSync;
  async runAsync(_: NativeDatabase, params: Record<string, string>) {
    const values = Object.values(params);
    if (this.prepared.columns().length > 0) {
      return { changes: 0, lastInsertRowId: 0, firstRowValues: Object.values(this.prepared.get(...values) ?? {}) };
    }
    const { changes, lastInsertRowid } = this.prepared.run(...values);
    return { changes: Number(changes), lastInsertRowId: Number(lastInsertRowid), firstRowValues: [] };
  }
  async getColumnNamesAsync() {
    return this.prepared.columns().map(({ name }) => name);
  }
  /** The storage only requests the first row. */
  async stepAsync() {
    return null;
  }
  async resetAsync() {}
  async finalizeAsync() {}
}

class NativeResponse extends SharedObject {
  answer: Response | undefined;
  get _rawHeaders() {
    return [...(this.answer?.headers ?? [])];
  }
  get status() {
    return this.answer?.status ?? -1;
  }
  get url() {
    return this.answer?.url ?? '';
  }
  arrayBuffer() {
    return this.answer?.arrayBuffer();
  }
  text() {
    return this.answer?.text();
  }
}

/** Replaces Expo's native modules. Members that are defined neither here nor in `answers` do nothing. */
export function expoModules(
  platform: Platform,
  onFault: (fault: string) => void,
  addressOf: (url: string) => string,
  answers: Answers,
) {
  const checkPermission = permissionCheck(platform, onFault);
  class NativeRequest extends SharedObject {
    readonly end = new AbortController();
    readonly response: NativeResponse;
    constructor(response: NativeResponse) {
      super();
      this.response = response;
    }
    async start(url: string, init: RequestInit, body: Uint8Array | null) {
      const options = { ...init, body: body && Buffer.from(body), signal: this.end.signal };
      this.response.answer = await fetch(addressOf(url), options);
    }
    cancel() {
      this.end.abort();
    }
  }
  const secrets = new Map<string, string>();
  const modules: Record<string, object | null> = {
    ExpoGo: null,
    NativeModulesProxy: null,
    ExponentConstants: { executionEnvironment: 'bare', manifest: { scheme: 'ruvena' }, appOwnership: null },
    ExpoUpdates: { isEnabled: false, isEmbeddedLaunch: true, manifest: {}, manifestString: '', updateId: null },
    ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1', androidId: 'a1' },
    ExpoDevice: {
      modelId: 'Test1,1',
      modelName: 'Test',
      manufacturer: 'Test',
      deviceName: 'Test',
      osVersion: '26',
      platformApiLevel: 36,
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    FileSystem: { FileSystemFile: NoFile, FileSystemDirectory: NoFile },
    ExpoNotificationPresenter: { getPresentedNotificationsAsync: async () => [] },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true }) },
    ExpoSecureStore: {
      WHEN_UNLOCKED_THIS_DEVICE_ONLY: 3,
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    ExpoSQLite: { defaultDatabaseDirectory: '/', NativeDatabase, NativeStatement },
    ExpoFetchModule: { NativeRequest, NativeResponse },
  };
  const made: Record<string, object | null> = {};
  const make = (name: string) =>
    modules[name] === null
      ? null
      : new Proxy(Object.assign(new EventEmitter(), modules[name], answers[name]), {
          get(module, member) {
            if (typeof member === 'symbol' || member === 'ViewPrototypes') return Reflect.get(module, member);
            checkPermission(member);
            if (member in module) return Reflect.get(module, member);
            const answer = member.endsWith('PermissionsAsync') ? { granted: false, canAskAgain: true } : undefined;
            // A normal function, since some members are classes that the app extends.
            return function ignore() {
              return new.target ? undefined : Promise.resolve(answer);
            };
          },
        });
  return {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    uuidv4: randomUUID,
    modules: new Proxy(made, { get: (_, name: string) => (name in made ? made[name] : (made[name] = make(name))) }),
    getViewConfig: () => ({
      validAttributes: { source: true },
      directEventTypes: {
        topLoad: { registrationName: 'onLoad' },
        topBarcodeScanned: { registrationName: 'onBarcodeScanned' },
      },
    }),
  };
}
