/** What the page around the client sets before the scripts run, and what the client publishes there. */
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
  /** What was asked for ahead, first by the page while the scripts load, by the whole address without its query. */
  begunRequests?: Record<string, Promise<Response> | undefined>;
  /** One that can be drawn on already: the graphics got ready while the scripts travelled. */
  begunCanvas?: HTMLCanvasElement;
  appOnShow?: () => void;
  appOnHide?: () => void;
  alert?: (text: string) => void;
  location?: Location;
  [key: string]: unknown;
}

/** The page's globals, typed. */
export const pageGlobals = globalThis as unknown as PageGlobals;

/** Starts the client afresh. Hosts without a page replace it. */
export class HostPage {
  static reload: () => void = () => {
    if (typeof location !== 'undefined') location.reload();
  };

  /** Shows a text and waits for the player, where the host can. */
  static alert(text: string): void {
    const miniGame = pageGlobals.wx as { showModal?(options: object): void } | undefined;
    if (miniGame?.showModal) miniGame.showModal({ title: '提示', content: text, showCancel: false });
    // Called through the page: a bare reference to its function would lose the receiver it needs.
    else if (typeof pageGlobals.alert === 'function') pageGlobals.alert(text);
  }

  /** Covers the page with a text and a button that starts the client afresh. Returns what takes it away again. */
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

  /** Calls back whenever the device has found a network again. */
  static whenOnline(run: () => void): void {
    if (typeof window !== 'undefined') window.addEventListener('online', run);
  }

  /** Resolves as soon as the device has a network; at once where nobody can tell. */
  static online(): Promise<void> {
    if (typeof window === 'undefined' || window.navigator.onLine) return Promise.resolve();
    return new Promise((resolve) => window.addEventListener('online', () => resolve(), { once: true }));
  }

  /** The answer to a request that was begun ahead. It is handed out once. */
  static takeBegun(address: string): Promise<Response> | undefined {
    const { begunRequests } = pageGlobals;
    if (!begunRequests) return undefined;
    const key = HostPage.keyOf(address);
    const request = begunRequests[key];
    delete begunRequests[key];
    return request;
  }

  /** Begins the request for a file that somebody will want soon. */
  static begin(address: string | null): void {
    const { begunRequests } = pageGlobals;
    if (!begunRequests || !address) return;
    const key = HostPage.keyOf(address);
    if (key in begunRequests) return;
    const request = fetch(address);
    // The loader asks again when it wants the file.
    request.catch(() => {});
    begunRequests[key] = request;
  }

  /** Only a page hands out what came ahead. */
  static get takesAhead(): boolean {
    return pageGlobals.begunRequests !== undefined;
  }

  /** A file that has come already, in another one: the request for it gets this text. */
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
