import type { Asset } from '#engine/assets/Asset';
import { AssetManager } from '#engine/assets/AssetManager';
import type { DownloadOptions } from '#engine/assets/Downloader';
import { HttpRequest, type HttpResponseType } from '#engine/host/HttpRequest';

export interface HttpOptions {
  data?: unknown;
  method?: string;
  trytimes?: number;
  responseType?: HttpResponseType;
  headers?: Record<string, string> | null;
  /** Milliseconds after which a try without the beginning of an answer has failed. */
  timeoutMs?: number;
  /** Milliseconds after which the answer is null, however many tries are left. */
  limitMs?: number;
}

/** Requests that never fail: what could not be fetched is null. */
export class HttpHelper {
  /** The answer in the form that `responseType` names, or null after the last try. */
  static http(address: string, options: HttpOptions = {}): Promise<unknown> {
    const request = new HttpRequest();
    request.tryTimes = options.trytimes || 3;
    if (options.timeoutMs) request.timeoutMs = options.timeoutMs;
    return new Promise((resolve) => {
      if (options.limitMs) setTimeout(resolve, options.limitMs, null);
      request.once(HttpRequest.COMPLETE, null, resolve);
      request.once(HttpRequest.ERROR, null, () => resolve(null));
      request.send(
        address,
        options.data ?? null,
        options.method || 'get',
        options.responseType || 'text',
        options.headers ?? null,
      );
    });
  }

  /** A file as an asset that belongs to the caller, who ends it with `destroy` and `decRef`. */
  static loadRemote(address: string, options: DownloadOptions = {}): Promise<Asset | null> {
    return new Promise((resolve) => {
      AssetManager.loadRemote(address, options, (_error, asset) => resolve(asset ?? null));
    });
  }
}
