/** Values that the page sets before the scripts run, and those that the client sets there. */
export interface PageGlobals {
  /** Address of the content server; ends in "/". */
  cdn?: string;
  appIdName?: string;
  /** Code version on every host but the native app. */
  mainVersion?: string | number;
  /** Version of the native app's shell, in three parts. */
  hotUpdateVersion?: string;
  /** Version stamp of the scripts, in three parts. */
  js_hotUpdateVersion?: string;
  /** Version of each published file by its key. */
  ___cversion?: Record<string, string>;
  /** Requests that were started ahead, the first of them by the page. Their key is the address without its query. */
  begunRequests?: Record<string, Promise<Response> | undefined>;
  /** A canvas that is ready to be drawn on, as the page has prepared the graphics while the scripts were loading. */
  begunCanvas?: HTMLCanvasElement;
  appOnShow?: () => void;
  appOnHide?: () => void;
  alert?: (text: string) => void;
  location?: Location;
  [key: string]: unknown;
}

/** The page's globals, typed. */
export const pageGlobals = globalThis as unknown as PageGlobals;

/** Restarts the client. Hosts without a page replace it. */
export class HostPage {
  static reload: () => void = () => {
    if (typeof location !== 'undefined') location.reload();
  };

  /** Shows a text and waits for the player, if the host can. */
  static alert(text: string): void {
    const miniGame = pageGlobals.wx as { showModal?(options: object): void } | undefined;
    if (miniGame?.showModal) miniGame.showModal({ title: '提示', content: text, showCancel: false });
    // Called as a method, as the function needs its `this`.
    else if (typeof pageGlobals.alert === 'function') pageGlobals.alert(text);
  }

  /** Covers the page with a text and a button that restarts the client. The returned function removes them. */
  static offerRetry(text: string, buttonText: string): () => void {
    if (typeof document === 'undefined') return () => {};
    const cover = document.createElement('div');
    cover.id = 'retry';
    cover.append(text);
    const button = document.createElement('button');
    button.textContent = buttonText;
    button.onclick = () => HostPage.reload();
    cover.append(button);
    document.body.append(cover);
    return () => cover.remove();
  }

  /** Calls back whenever the device has a network again. */
  static whenOnline(run: () => void): void {
    if (typeof window !== 'undefined') window.addEventListener('online', run);
  }

  /** Resolves as soon as the device has a network, or at once if the host doesn't report this. */
  static online(): Promise<void> {
    if (typeof window === 'undefined' || window.navigator.onLine) return Promise.resolve();
    return new Promise((resolve) => window.addEventListener('online', () => resolve(), { once: true }));
  }

  /** The answer to a request that was started ahead. It is returned only once. */
  static takeBegun(address: string): Promise<Response> | undefined {
    const { begunRequests } = pageGlobals;
    if (!begunRequests) return undefined;
    const key = HostPage.keyOf(address);
    const request = begunRequests[key];
    delete begunRequests[key];
    return request;
  }

  /** Starts the request for a file that will be needed soon. */
  static begin(address: string | null): void {
    const { begunRequests } = pageGlobals;
    if (!begunRequests || !address) return;
    const key = HostPage.keyOf(address);
    if (key in begunRequests) return;
    const request = fetch(address);
    // Ignored, as the loader requests the file again when it needs it.
    request.catch(() => {});
    begunRequests[key] = request;
  }

  /** Whether requests can be started ahead. Only a page can do this. */
  static get takesAhead(): boolean {
    return pageGlobals.begunRequests !== undefined;
  }

  /** Provides the text of a file that has come inside another one, so that a request for it gets this. */
  static foresee(address: string, text: string): void {
    const { begunRequests } = pageGlobals;
    if (begunRequests) begunRequests[HostPage.keyOf(address)] = Promise.resolve(new Response(text));
  }

  private static keyOf(address: string): string {
    const { origin, pathname } = new URL(address, pageGlobals.location?.href);
    return origin + pathname;
  }

  static get location(): Pick<Location, 'protocol' | 'host' | 'pathname' | 'search'> | null {
    return typeof location === 'undefined' ? null : location;
  }
}
