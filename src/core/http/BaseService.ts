/*
 * Gives services HTTP methods that take a path relative to a base URL and resolve to the body
 * alone. Each call builds the address with `mountUrl`, passes it with its settings to
 * `HttpService`, and unwraps the response through `bodyOf`. Status and headers are dropped on the
 * way, so a caller that needs them must use `httpService` directly.
 */
import type { HttpResponse } from './HttpClient';
import { HttpService } from './HttpService';
import type { Query, RequestSettings } from './request';

const bodyOf = async <T>(response: Promise<HttpResponse<T>>) => (await response).data;

/**
 * Base class of all services. Methods resolve to the response body and reject with the client's error. Settings passed
 * to a call replace the service's own.
 */
export class BaseService {
  readonly httpService = new HttpService();
  readonly NAL_HEADER = { Accept: 'application/vnd.nal.v1.2021+json' };
  readonly baseUrl: string;
  readonly baseConfig: RequestSettings;

  constructor(baseUrl = '', baseConfig: RequestSettings = {}) {
    this.baseUrl = baseUrl;
    this.baseConfig = baseConfig;
  }

  static getOriginHeader() {
    return { 'x-origin': 'APP' };
  }

  getNalHeader() {
    return this.NAL_HEADER;
  }

  mountUrl(path = '', useRawUrl = false) {
    if (useRawUrl) return path;
    return path ? `${this.baseUrl}/${path}` : this.baseUrl;
  }

  /**
   * The default applies only when the argument is left out. Settings that hold just a timeout
   * therefore lose the headers of `baseConfig`; spread it into them to keep both.
   */
  get<T>(path?: string, query?: Query | null, settings = this.baseConfig) {
    return bodyOf(this.httpService.get<T>(this.mountUrl(path, settings.useRawUrl), query, settings));
  }

  post<T>(path?: string, body?: unknown, settings = this.baseConfig) {
    return bodyOf(this.httpService.post<T>(this.mountUrl(path, settings.useRawUrl), body, settings));
  }

  put<T>(path?: string, body?: unknown, settings = this.baseConfig) {
    return bodyOf(this.httpService.put<T>(this.mountUrl(path, settings.useRawUrl), body, settings));
  }

  patch<T>(path?: string, body?: unknown, settings = this.baseConfig) {
    return bodyOf(this.httpService.patch<T>(this.mountUrl(path, settings.useRawUrl), body, settings));
  }

  delete<T>(path?: string, id?: string | number | null, settings = this.baseConfig) {
    const url = this.mountUrl(path, settings.useRawUrl);
    // Compared with null rather than by truthiness, so that an id of 0 is still appended. A raw
    // URL is taken as complete and the id is ignored.
    return bodyOf(this.httpService.delete<T>(id != null && !settings.useRawUrl ? `${url}/${id}` : url, settings));
  }

  noAuthenticationGet<T>(path?: string, query?: Query | null, settings = this.baseConfig) {
    return bodyOf(this.httpService.noAuthenticationGet<T>(this.mountUrl(path, settings.useRawUrl), query, settings));
  }

  noAuthenticationPost<T>(path?: string, body?: unknown, settings = this.baseConfig) {
    return bodyOf(this.httpService.noAuthenticationPost<T>(this.mountUrl(path, settings.useRawUrl), body, settings));
  }

  noAuthenticationDelete<T>(path?: string, settings = this.baseConfig) {
    return bodyOf(this.httpService.noAuthenticationDelete<T>(this.mountUrl(path, settings.useRawUrl), settings));
  }
}
