type Values = Readonly<Record<string, unknown>>;

interface Configuration {
  readonly partnerId: string;
  readonly hasConsentManagement: boolean;
  /** Values by container, in memory only. */
  readonly storage: Map<string, Values>;
}

let configuration: Configuration | undefined;
let pageId = '';
let lastPageId = '';

const newPageId = () => `${Date.now().toString(36)}${Math.random().toString(36).slice(2, 10)}`;

/** Client of the retail-media service: named containers of values, and an id for each page view. */
export const tagManager = {
  get isConfigured() {
    return Boolean(configuration);
  },
  /** Empty before `configure`. */
  get pageId() {
    return pageId;
  },

  configure(given: Configuration) {
    configuration = given;
    pageId ||= newPageId();
  },
  startPage() {
    if (!configuration) return;
    lastPageId = pageId;
    pageId = newPageId();
  },

  get: (container: string): Values => configuration?.storage.get(container) ?? {},
  set(container: string, values: Values) {
    configuration?.storage.set(container, { ...tagManager.get(container), ...values });
  },
  clear(container: string) {
    configuration?.storage.delete(container);
  },

  /** Fire and forget: responses and failures are ignored. */
  send(url: string, container: string) {
    if (!configuration) return;
    const { partnerId, hasConsentManagement } = configuration;
    const body = JSON.stringify({ partnerId, hasConsentManagement, pageId, lastPageId, ...tagManager.get(container) });
    fetch(url, { method: 'POST', headers: { 'content-type': 'application/json' }, body }).catch(() => {});
  },
};
