/** The keyboard has gone by then, and the page has grown back. */
const GONE_AFTER_MS = 3000;
/** Below and above the field, whose frame and buttons are a little higher than itself. */
const MARGIN = 8;

/**
 * Older browsers, and many inside other apps, make the page itself smaller for the keyboard. The game keeps its size,
 * and the page scrolls just so far that the field can be seen. Once it has grown back, nothing is left to scroll.
 */
export class KeyboardRoom {
  /** The greatest height of the page at each width since the player began to type. A turned device has two. */
  private readonly heights = new Map<number, number>();
  private leaving?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly page: HTMLElement,
    private readonly canvas: HTMLElement,
  ) {}

  /** For a field that has the focus. The one before it has left by then. */
  enter(): void {
    clearTimeout(this.leaving);
    window.addEventListener('resize', this.keepSize);
    this.keepSize();
  }

  /**
   * `top` and `bottom` are those of the field now, in pixels from the top of the window. One that can be seen stays where
   * it is: after the tap that opened it, the browser gives the focus to what lies under the finger.
   */
  reveal(top: number, bottom: number): void {
    const hidden = Math.max(0, bottom + MARGIN - this.page.clientHeight);
    this.page.scrollTop += Math.min(hidden, top - MARGIN);
  }

  /** The keyboard goes a little later than its field. If the page is still smaller then, that is its size. */
  leave(): void {
    this.leaving = setTimeout(() => {
      window.removeEventListener('resize', this.keepSize);
      this.heights.clear();
      this.canvas.style.minHeight = '';
    }, GONE_AFTER_MS);
  }

  private readonly keepSize = (): void => {
    const { clientWidth, clientHeight } = this.page;
    const height = Math.max(clientHeight, this.heights.get(clientWidth) ?? 0);
    this.heights.set(clientWidth, height);
    this.canvas.style.minHeight = `${height}px`;
  };
}
