/** After this time the keyboard has closed and the page has its full height again. */
const GONE_AFTER_MS = 3000;
/** Space below and above the field, for its frame and buttons. */
const MARGIN = 8;

/**
 * For browsers that make the page itself smaller when the keyboard opens, such as older ones and those inside apps. The
 * game keeps its size, and the page scrolls until the field is visible. When it has its height again, it scrolls back.
 */
export class KeyboardRoom {
  /** The greatest height of the page for each width since the player began to type, as a device can be turned. */
  private readonly heights = new Map<number, number>();
  private leaving?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly page: HTMLElement,
    private readonly canvas: HTMLElement,
  ) {}

  /** Called when a field gets the focus, after the one before has lost it. */
  enter(): void {
    clearTimeout(this.leaving);
    window.addEventListener('resize', this.keepSize);
    this.keepSize();
  }

  /**
   * `top` and `bottom` are those of the field, in pixels from the top of the window. A visible field isn't moved, as
   * the browser gives the focus to whatever is under the finger after the tap.
   */
  reveal(top: number, bottom: number): void {
    const hidden = Math.max(0, bottom + MARGIN - this.page.clientHeight);
    this.page.scrollTop += Math.min(hidden, top - MARGIN);
  }

  /** Called when a field loses the focus. The keyboard closes a little later, and then the page has its own height. */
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
