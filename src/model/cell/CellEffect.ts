import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { SpineAnimation } from '#ui/spine/SpineAnimation';
import { SpineEvent } from '#ui/spine/SpineEvent';

/** The one skeleton that plays on a cell, between its frame and its icon. Its node is shared through the pool. */
export class CellEffect {
  private spine: SpineAnimation | null = null;
  private url = '';
  private onEnd: (() => void) | null = null;

  constructor(private readonly cell: Node) {}

  /** Plays in a loop, or once if there is an `onEnd`. */
  async play(url: string, onEnd: (() => void) | null = null): Promise<void> {
    const spine = this.take();
    this.url = url;
    this.onEnd = onEnd;
    await spine.initByUrl(url);
    // While the skeleton was loading, the effect was stopped or another one was wanted.
    if (this.spine !== spine || this.url !== url) return;
    spine.resumeAni();
    spine.playDefault(!onEnd);
    // A skeleton that can't be played ends at once, so that `onEnd` runs.
    if (!spine.isReady) this.end();
  }

  stop(): void {
    const { spine } = this;
    this.spine = this.onEnd = null;
    if (!spine?.isValid) return;
    spine.offListener(SpineEvent.COMPLETE, this, this.end);
    // The cell may have been greyed with all that is on it.
    spine.setGray(false).removeSelf();
    App.pool.recover(spine);
  }

  set visible(isVisible: boolean) {
    if (this.spine) this.spine.visible = isVisible;
  }

  private take(): SpineAnimation {
    if (!this.spine) {
      this.spine = App.pool.get(SpineAnimation).pos(0, 0);
      this.spine.visible = true;
      this.spine.addListener(SpineEvent.COMPLETE, this, this.end);
      this.cell.addChildAt(this.spine, 1);
    }
    return this.spine;
  }

  private end(): void {
    const { onEnd } = this;
    this.onEnd = null;
    onEnd?.();
  }
}
