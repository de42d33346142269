import type { Node } from '#engine/scene/Node';

const DELAY_SECONDS = 0.1;

/** Zooms the cell under the finger, after a moment in which the finger may still turn out to scroll. */
export class CellPress {
  zoomScale = 1;
  zoomTime = 0;
  node: Node | null = null;
  /** The cell whose scale is on its way; it may have been let go. */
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

  /** Lets go of the cell, which grows back. */
  release(): void {
    if (this.node) this.animate(this.node, this.restScale, 0);
    this.node = null;
  }

  /** Lets go at once. */
  cancel(): void {
    this.node = null;
    this.finish();
  }

  /** The node goes on as another cell. */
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
