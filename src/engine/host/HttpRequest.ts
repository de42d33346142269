import { EventDispatcher } from '#framework/core/EventDispatcher';
import { HostPage } from './HostPage';
import { OutageError } from './OutageError';

export type HttpResponseType = 'text' | 'json' | 'arraybuffer';
export type Fetch = (address: string, init: RequestInit) => Promise<Response>;

/** Once an answer has begun, it may take this many times `timeoutMs`, so that slow lines bring it, too. */
const ARRIVAL_SHARE = 4;
/** From this status on the server has failed. Below it, the request is wrong. */
const SERVER_FAILED = 500;

/**
 * One request with several attempts. It ends with exactly one of two events: `COMPLETE`, with the answer in `data`, or
 * `ERROR`, with the reason of the last failure in `error`.
 */
export class HttpRequest extends EventDispatcher {
  static readonly COMPLETE = 'complete';
  static readonly ERROR = 'error';
  /** Replaced by tests. */
  static fetch: Fetch = (address, init) => HostPage.takeBegun(address) ?? fetch(address, init);
  /** Milliseconds between two attempts, so that a short loss of signal doesn't use up all of them. */
  static retryPauseMs = 300;
  /** Milliseconds after which an attempt without the beginning of an answer has failed. */
  timeoutMs = 15000;
  tryTimes = 1;
  data: unknown = null;
  error: unknown = null;

  send(
    address: string,
    data: unknown = null,
    method = 'get',
    responseType: HttpResponseType = 'text',
    headers: Record<string, string> | null = null,
  ): void {
    void this.run(address, HttpRequest.initOf(data, method, headers), responseType);
  }

  private async run(address: string, init: RequestInit, responseType: HttpResponseType): Promise<void> {
    for (let left = Math.max(1, this.tryTimes); left > 0; left--) {
      try {
        this.data = await HttpRequest.once(address, init, responseType, this.timeoutMs);
        this.event(HttpRequest.COMPLETE, this.data);
        return;
      } catch (error) {
        this.error = error;
      }
      if (left > 1) await new Promise((resolve) => setTimeout(resolve, HttpRequest.retryPauseMs));
    }
    this.event(HttpRequest.ERROR, this.error);
  }

  /**
   * Makes one attempt. Rejects if the connection is refused, the status is no 2xx, the answer can't be read, or nothing
   * has arrived after `timeoutMs`.
   */
  static async once(
    address: string,
    init: RequestInit,
    responseType: HttpResponseType,
    timeoutMs: number,
  ): Promise<unknown> {
    const patience = new AbortController();
    const giveUp = () => patience.abort(new OutageError('the answer did not come in time'));
    // A request that was started ahead doesn't know this signal.
    const tooLate = new Promise<never>((_, reject) => {
      patience.signal.addEventListener('abort', () => reject(patience.signal.reason));
    });
    let timer = setTimeout(giveUp, timeoutMs);
    try {
      const response = await Promise.race([HttpRequest.fetch(address, { ...init, signal: patience.signal }), tooLate]);
      if (!response.ok) {
        const reason = `${response.status} ${response.statusText}`;
        throw response.status < SERVER_FAILED ? new Error(reason) : new OutageError(reason);
      }
      clearTimeout(timer);
      timer = setTimeout(giveUp, timeoutMs * ARRIVAL_SHARE);
      return await Promise.race([contentOf(response, responseType), tooLate]);
    } catch (error) {
      // A `TypeError` is all that a browser reports when the line breaks.
      throw error instanceof TypeError ? new OutageError(error.message) : error;
    } finally {
      clearTimeout(timer);
    }
  }

  private static initOf(data: unknown, method: string, headers: Record<string, string> | null): RequestInit {
    const init: RequestInit = { method: method.toUpperCase() };
    if (headers) init.headers = headers;
    if (data === null || data === undefined || init.method === 'GET') return init;
    const isReady = typeof data === 'string' || data instanceof ArrayBuffer || ArrayBuffer.isView(data);
    init.body = isReady ? (data as BodyInit) : JSON.stringify(data);
    return init;
  }
}

function contentOf(response: Response, type: HttpResponseType): Promise<unknown> {
  if (type === 'json') return response.json();
  return type === 'arraybuffer' ? response.arrayBuffer() : response.text();
}
