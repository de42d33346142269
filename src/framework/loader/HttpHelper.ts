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
  /** Milliseconds after which an attempt without any answer has failed. */
  timeoutMs?: number;
  /** Milliseconds after which the result is null, however many attempts are left. */
  limitMs?: number;
}

/** Requests that never throw. If a file can't be loaded, the result is null. */
export class HttpHelper {
  /** The answer in the form of `responseType`, or null after the last attempt. */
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

  /** Loads a file as an asset that belongs to the caller, who has to call `destroy` and `decRef`. */
  static loadRemote(address: string, options: DownloadOptions = {}): Promise<Asset | null> {
    return new Promise((resolve) => {
      AssetManager.loadRemote(address, options, (_error, asset) => resolve(asset ?? null));
    });
  }
}
