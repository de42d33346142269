type Listener = (message: { type?: string; param?: string }) => void;

/** The page around the game's frame, where the game runs inside another page. */
export interface HostFrame {
  post(origin: string, message: { type: string; param: string }): void;
  /** Hears only messages that the parent page sends from this origin. */
  listen(origin: string, listener: Listener): void;
  /** The query of the game's own address. */
  readonly query: string;
}

export const parentPage: HostFrame = {
  post: (origin, message) => window.parent.postMessage(message, origin),
  listen: (origin, listener) =>
    window.addEventListener('message', (event) => {
      if (event.source === window.parent && event.origin === origin) listener(event.data ?? {});
    }),
  get query() {
    return window.location.search.slice(1);
  },
};

/** Replaced by tests. */
export const hostFrame: { current: HostFrame } = { current: parentPage };
