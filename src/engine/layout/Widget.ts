import { Timer } from '#framework/core/Timer';
import { type Box, boxOf } from '../scene/boxOf';
import { component } from '../scene/ClassRegistry';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { NodeEvent } from '../scene/NodeEvent';
import { LayoutPass } from './LayoutPass';

export type WidgetEdge = 'left' | 'right' | 'top' | 'bottom';
export type WidgetCenter = 'horizontalCenter' | 'verticalCenter';

/** When a widget places its node again: at every change, at changes of the window, or never. */
export type AlignMode = 'always' | 'on-window-resize' | 'once';

const OWN_EVENTS = [NodeEvent.TRANSFORM_CHANGED, NodeEvent.SIZE_CHANGED];
const TARGET_EVENTS = [NodeEvent.TRANSFORM_CHANGED, NodeEvent.SIZE_CHANGED, NodeEvent.ANCHOR_CHANGED];

/**
 * Keeps its node aligned to the edges or the centre of its parent. Margins are measured inwards. The node is placed in
 * the layout pass of the frame in which it appears, and then according to `alignMode`.
 */
@component('Widget')
export class Widget extends Component {
  left = 0;
  right = 0;
  top = 0;
  bottom = 0;
  horizontalCenter = 0;
  verticalCenter = 0;
  /** The margin that was set last for all four edges together, otherwise NaN. */
  allSides = Number.NaN;
  readonly aligned = new Set<WidgetEdge | WidgetCenter>();
  private _alignMode: AlignMode = 'on-window-resize';
  private _target: Node | null = null;
  private followed: Node | null = null;

  get alignMode(): AlignMode {
    return this._alignMode;
  }
  set alignMode(value: AlignMode) {
    if (this._alignMode === value) return;
    this._alignMode = value;
    if (this.enabledInHierarchy) this.followTarget();
  }

  /** The node to which it is aligned. By default the parent. */
  get target(): Node | null {
    return this._target;
  }
  set target(value: Node | null) {
    this._target = value;
    if (this.enabledInHierarchy) this.followTarget();
    this.setDirty();
  }

  override onEnable(): void {
    LayoutPass.followsWindow.add(this);
    // A hidden node may have no size yet. It is placed when it is shown.
    if (this.node.visible) this.setDirty();
    this.node.on(NodeEvent.ANCHOR_CHANGED, this, this.setDirty);
    this.node.on(NodeEvent.PARENT_CHANGED, this, this.parentChanged);
    this.followTarget();
  }

  override onVisible(visible: boolean): void {
    if (visible) Timer.gSysTimer.frameOnce(1, this, this.setDirty);
  }

  override onDisable(): void {
    LayoutPass.followsWindow.delete(this);
    LayoutPass.remove(this);
    this.node.offAllCaller(this);
    this.followed?.offAllCaller(this);
    this.followed = null;
  }

  alignEdge(edge: WidgetEdge, margin: number): void {
    this.aligned.delete(edge === 'left' || edge === 'right' ? 'horizontalCenter' : 'verticalCenter');
    this.aligned.add(edge);
    this[edge] = margin;
    this.allSides = Number.NaN;
    this.alignMode = 'on-window-resize';
    this.setDirty();
  }

  alignCenter(axis: WidgetCenter, offset: number): void {
    const isHorizontal = axis === 'horizontalCenter';
    this.aligned.delete(isHorizontal ? 'left' : 'top');
    this.aligned.delete(isHorizontal ? 'right' : 'bottom');
    this.aligned.add(axis);
    this[axis] = offset;
    this.allSides = Number.NaN;
    this.alignMode = 'on-window-resize';
    this.setDirty();
  }

  alignAllSides(margin: number): void {
    for (const edge of ['left', 'right', 'top', 'bottom'] as const) this.alignEdge(edge, margin);
    this.allSides = margin;
  }

  /** Requests an alignment in this frame's layout pass. */
  setDirty(): void {
    if (this.enabledInHierarchy) LayoutPass.add(this);
  }

  placeNow(): void {
    const node = this.node;
    const box = this.targetBox();
    if (!box) return;
    const { left, right, top, bottom } = box;
    // For each axis: size and place. In a mirrored node the anchor counts from the other side.
    const scaleX = Math.abs(node.scaleX) || 1;
    const scaleY = Math.abs(node.scaleY) || 1;
    const { aligned } = this;
    const w = aligned.has('left') && aligned.has('right') ? (right - this.right - left - this.left) / scaleX : node.w;
    const h = aligned.has('top') && aligned.has('bottom') ? (top - this.top - bottom - this.bottom) / scaleY : node.h;
    node.size(w, h);
    // A picture that is still loading, or a text that is still to come, is placed again as soon as it has a size.
    if (w === 0 || h === 0) node.once(NodeEvent.SIZE_CHANGED, this, this.windowResized);
    const before = w * scaleX * (node.scaleX < 0 ? 1 - node.anchor_X : node.anchor_X);
    const below = h * scaleY * (node.scaleY < 0 ? 1 - node.anchor_Y : node.anchor_Y);
    let { x, y } = node;
    if (aligned.has('left')) x = left + this.left + before;
    else if (aligned.has('right')) x = right - this.right - w * scaleX + before;
    else if (aligned.has('horizontalCenter')) x = (left + right - w * scaleX) / 2 + this.horizontalCenter + before;
    if (aligned.has('bottom')) y = bottom + this.bottom + below;
    else if (aligned.has('top')) y = top - this.top - h * scaleY + below;
    else if (aligned.has('verticalCenter')) y = (bottom + top - h * scaleY) / 2 + this.verticalCenter + below;
    node.pos(x, y);
  }

  windowResized(): void {
    if (this._alignMode !== 'once') this.setDirty();
  }

  /** The rectangle to which the node is aligned, in the parent's space. */
  private targetBox(): Box | null {
    const parent = this.node.parent;
    const target = this._target ?? parent;
    if (!parent || !target) return null;
    const box = boxOf(target);
    if (target === parent) return box;
    const corner = parent.worldToLocal(target.localToWorld({ x: box.left, y: box.bottom }));
    const opposite = parent.worldToLocal(target.localToWorld({ x: box.right, y: box.top }));
    return { left: corner.x, bottom: corner.y, right: opposite.x, top: opposite.y };
  }

  private parentChanged(): void {
    if (!this.enabledInHierarchy) return;
    this.followTarget();
    this.setDirty();
  }

  /** Only the mode `always` listens to moves, as events on every step of an animation take time. */
  private followTarget(): void {
    for (const type of OWN_EVENTS) this.node.off(type, this, this.setDirty);
    if (this.followed) for (const type of TARGET_EVENTS) this.followed.off(type, this, this.targetChanged);
    this.followed = null;
    if (this._alignMode !== 'always') return;
    for (const type of OWN_EVENTS) this.node.on(type, this, this.setDirty);
    this.followed = this._target ?? this.node.parent;
    if (this.followed) for (const type of TARGET_EVENTS) this.followed.on(type, this, this.targetChanged);
  }

  private targetChanged(): void {
    this.setDirty();
  }
}
