import { EventDispatcher } from '#framework/core/EventDispatcher';
import { HostPage } from './HostPage';
import { OutageError } from './OutageError';

export type HttpResponseType = 'text' | 'json' | 'arraybuffer';
export type Fetch = (address: string, init: RequestInit) => Promise<Response>;

/** How many times as long as the server may keep silent a file may be on its way: slow lines bring it, too. */
const ARRIVAL_SHARE = 4;
/** From here on a status speaks of the server, below it of the question. */
const SERVER_FAILED = 500;

/**
 * One request with several tries. It ends in exactly one of two events: `COMPLETE`, after which `data`
 * holds the answer, or `ERROR`, after which `error` says what the last try met.
 */
export class HttpRequest extends EventDispatcher {
  static readonly COMPLETE = 'complete';
  static readonly ERROR = 'error';
  /** Replaced by tests. */
  static fetch: Fetch = (address, init) => HostPage.takeBegun(address) ?? fetch(address, init);
  /** Milliseconds between two tries; without a pause a moment of lost signal would burn them all. */
  static retryPauseMs = 300;
  /** Milliseconds after which a try without the beginning of an answer has failed. */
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
   * One try. Rejects on a refused connection, a status beyond 2xx, an unreadable answer, and when nothing has
   * begun to arrive after `timeoutMs`.
   */
  static async once(
    address: string,
    init: RequestInit,
    responseType: HttpResponseType,
    timeoutMs: number,
  ): Promise<unknown> {
    const patience = new AbortController();
    const giveUp = () => patience.abort(new OutageError('the answer did not come in time'));
    // A request that was begun ahead knows nothing of this signal.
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
      // All that a browser tells of a broken line.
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
