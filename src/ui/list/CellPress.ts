import type { Node } from '#engine/scene/Node';

const DELAY_SECONDS = 0.1;

/** Scales the cell under the finger. It starts after a moment, as the finger may begin to scroll. */
export class CellPress {
  zoomScale = 1;
  zoomTime = 0;
  node: Node | null = null;
  /** The cell whose scale is being animated, even if the finger has left it. */
  private moving: Node | null = null;
  private restScale = 1;
  private from = 1;
  private to = 1;
  private elapsed = 0;

  press(node: Node): void {
    this.finish();
    this.node = node;
    this.restScale = node.scaleX;
    this.animate(node, this.restScale * this.zoomScale, -DELAY_SECONDS);
  }

  /** Releases the cell, which returns to its normal scale. */
  release(): void {
    if (this.node) this.animate(this.node, this.restScale, 0);
    this.node = null;
  }

  /** Releases the cell without an animation. */
  cancel(): void {
    this.node = null;
    this.finish();
  }

  /** Called when a node is used for another cell. */
  forget(node: Node): void {
    if (this.node === node || this.moving === node) this.cancel();
  }

  step(dt: number): void {
    const { moving } = this;
    if (!moving) return;
    this.elapsed += dt;
    if (this.elapsed < 0) return;
    const share = this.zoomTime > 0 ? Math.min(1, this.elapsed / this.zoomTime) : 1;
    const scale = this.from + (this.to - this.from) * share;
    moving.scaleXY(scale, scale);
    if (share === 1) this.moving = null;
  }

  private animate(node: Node, to: number, elapsed: number): void {
    this.moving = node;
    this.from = node.scaleX;
    this.to = to;
    this.elapsed = elapsed;
  }

  private finish(): void {
    this.moving?.scaleXY(this.restScale, this.restScale);
    this.moving = null;
  }
}
