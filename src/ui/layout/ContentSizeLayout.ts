// Offered to servers, data and hosts: nothing in the game calls it.

import { ChildLayout } from '#engine/layout/ChildLayout';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { TransformBit } from '#engine/scene/NodeEvent';

export const ContentResizeMode = {
  NONE: 0,
  /** The node's size follows its children. */
  CONTAINER: 1,
} as const;
export type ContentResizeMode = (typeof ContentResizeMode)[keyof typeof ContentResizeMode];

const { POSITION, ROTATION, SCALE } = TransformBit;
/** Changes of a child after which the node is fitted again. A rotation alone is none. */
const REFITTING: ReadonlySet<number> = new Set([POSITION, SCALE, ROTATION | SCALE, POSITION | ROTATION | SCALE]);

/**
 * Fits its node's size to the active children and the paddings. Node and children stay in place, as the node's anchor
 * is moved instead.
 */
@component('ContentSizeLayout')
export class ContentSizeLayout extends ChildLayout {
  private mode: ContentResizeMode = ContentResizeMode.NONE;
  private readonly padding = { top: 0, bottom: 0, left: 0, right: 0 };
  private isDirty = true;
  private lastW = 100;
  private lastH = 100;

  override onEnable(): void {
    if (this.node.w === 0 && this.node.h === 0) this.node.size(this.lastW, this.lastH);
    super.onEnable();
  }

  get resizeMode(): ContentResizeMode {
    return this.mode;
  }
  set resizeMode(value: ContentResizeMode) {
    this.mode = value;
    this.setDirty();
  }

  get paddingTop(): number {
    return this.padding.top;
  }
  set paddingTop(value: number) {
    this.padding.top = value;
    this.setDirty();
  }

  get paddingBottom(): number {
    return this.padding.bottom;
  }
  set paddingBottom(value: number) {
    this.padding.bottom = value;
    this.setDirty();
  }

  get paddingLeft(): number {
    return this.padding.left;
  }
  set paddingLeft(value: number) {
    this.padding.left = value;
    this.setDirty();
  }

  get paddingRight(): number {
    return this.padding.right;
  }
  set paddingRight(value: number) {
    this.padding.right = value;
    this.setDirty();
  }

  /** Fits the node now, if something has changed and it has active children. */
  updateLayout(): void {
    if (this.mode !== ContentResizeMode.CONTAINER || !this.isDirty || !this.node) return;
    const children = this.node.children.filter((child) => child.activeInHierarchy);
    if (children.length === 0) return;
    const { padding, node } = this;
    const box = { left: Infinity, right: -Infinity, bottom: Infinity, top: -Infinity };
    for (const child of children) enclose(box, child);
    const from = node.worldToLocal({ x: box.left, y: box.bottom });
    const to = node.worldToLocal({ x: box.right, y: box.top });
    const left = from.x - padding.left;
    const bottom = from.y - padding.bottom;
    const width = round(to.x + padding.right - left);
    const height = round(to.y + padding.top - bottom);
    this.isDirty = false;
    node.anchor(
      width === 0 ? node.anchor_X : round(-left / width),
      height === 0 ? node.anchor_Y : round(-bottom / height),
    );
    node.size(width, height);
  }

  override setDirty(): void {
    this.isDirty = true;
    this.updateLayout();
  }

  protected override followsMove(bits: number): boolean {
    return REFITTING.has(bits);
  }

  protected override sizeChanged(): void {
    this.lastW = this.node.w;
    this.lastH = this.node.h;
    this.setDirty();
  }
}

/** Widens the box, in world units, by the corners of the node. */
function enclose(box: { left: number; right: number; bottom: number; top: number }, node: Node): void {
  for (const across of [0, 1]) {
    for (const up of [0, 1]) {
      const corner = node.localToWorld({ x: (across - node.anchor_X) * node.w, y: (up - node.anchor_Y) * node.h });
      box.left = Math.min(box.left, corner.x);
      box.right = Math.max(box.right, corner.x);
      box.bottom = Math.min(box.bottom, corner.y);
      box.top = Math.max(box.top, corner.y);
    }
  }
}

function round(value: number): number {
  return Math.round(value * 100) / 100;
}
