import type { Prefab } from '#engine/assets/Prefab';
import { BROWSE_SECONDS, offerToOuterScroller, type Scroller } from '#engine/controls/Scroller';
import { hitsNode } from '#engine/input/hitTest';
import { UITouch } from '#engine/input/UITouch';
import { Mask } from '#engine/render/Mask';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Node, type Point } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { arrangeView } from '../layout/bind';
import { CellPress } from './CellPress';
import { CellRect } from './CellRect';
import { EdgeShade } from './EdgeShade';
import { ListMotion } from './ListMotion';
import { placeCells, type Size } from './placeCells';
import { templateOf } from './templateOf';
import { VirtualListAlign, VirtualListLayoutType } from './VirtualListLayoutType';
import { isSeen, type ViewRect, VisibleCells } from './VisibleCells';

export type SetRectCall = (rect: CellRect, index: number) => void;
export type SetCellCall = (node: Node, index: number) => void;
export type CellClickCall = (index: number, node: Node) => void;

const TOUCH_DISTANCE = 10;
/** If the finger rests this long before it lifts, the list doesn't run on. */
const REST_SECONDS = 0.1;

/**
 * A scrolling list or grid that has nodes only for visible cells. They are created and filled by the callbacks in the
 * frame in which they become visible, and are kept for other cells afterwards.
 */
@component('VirtualList')
export class VirtualList extends Component implements Scroller {
  layoutType: VirtualListLayoutType = VirtualListLayoutType.ListVertical;
  paddingTop = 0;
  paddingBottom = 0;
  paddingLeft = 0;
  paddingRight = 0;
  spacingX = 0;
  spacingY = 0;
  /** Seconds for which the list runs on after the finger has lifted. */
  inertiaTime = 1;
  /** The prefab of the cells. Without it, the node's first child is used. */
  template: Prefab | null = null;
  /** One cell that is never visible. Its size is that of all others. */
  _cloneNode: Node | null = null;
  _setRectCall: SetRectCall | null = null;
  _setCellCall: SetCellCall | null = null;
  _cellClickCall: CellClickCall | null = null;
  readonly containerOffset: Point = { x: 0, y: 0 };
  readonly _drawRect: ViewRect = { x: 0, y: 0, width: 0, height: 0 };
  private readonly container = new Node('container').anchor(0, 1);
  private readonly motion = new ListMotion();
  private readonly press = new CellPress();
  private readonly spare: Node[] = [];
  private readonly nodeOf = new Map<CellRect, Node>();
  private readonly cellOf = new Map<Node, CellRect>();
  private cells: CellRect[] = [];
  private shown: VisibleCells = new VisibleCells([], true);
  private count = 0;
  private fingerId = -1;
  private isDragging = false;
  /** Seconds since the last step of the finger. */
  private restTime = Number.POSITIVE_INFINITY;
  private isStale = true;

  override onLoad(): void {
    if (!this.getComponent(Mask)) this.addComponent(Mask);
    this.takeTemplate();
    this.node.addChildAt(this.container, 0);
    this.addComponent(EdgeShade).content = this.container;
    this.resize();
  }

  override onEnable(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this, this.resize);
    this.node.on(NodeEvent.TOUCH_START, this, this.touchStart);
    this.node.on(NodeEvent.TOUCH_MOVE, this, this.touchMove);
    this.node.on(NodeEvent.TOUCH_END, this, this.touchEnd);
    this.node.on(NodeEvent.TOUCH_CANCEL, this, this.touchCancel);
    // While hidden, the list isn't told of changes of its size.
    if (this.node.w !== this._drawRect.width || this.node.h !== this._drawRect.height) this.resize();
  }

  override update(dt: number): void {
    this.restTime += dt;
    this.press.step(dt);
    if (this.motion.isRunning) {
      this.motion.step(dt);
      this.isStale = true;
    }
    this.showCells();
  }

  /** Shows cells at the end of the frame, so that new data is visible in the same frame. */
  override lateUpdate(): void {
    this.showCells();
  }

  override onDisable(): void {
    this.node.offAllCaller(this);
    this.cancelTouch();
    this.restTime = Number.POSITIVE_INFINITY;
  }

  override onNXDestroy(): void {
    this.motion.stop();
    for (const node of this.spare) node.destroy();
    this._cloneNode?.destroy();
    this.container.destroy();
  }

  /** Sets the callbacks that size a cell, fill it, and handle a tap on it. Each may be null. */
  init(setRectCall: SetRectCall | null, setCellCall: SetCellCall | null, cellClickCall: CellClickCall | null): void {
    this._setRectCall = setRectCall;
    this._setCellCall = setCellCall;
    this._cellClickCall = cellClickCall;
    this.takeTemplate();
  }

  /**
   * The number of cells. Setting it fills all of them again. As new data may come at any time, scrolling goes on,
   * unless there is nothing left to scroll.
   */
  set num(value: number) {
    const isMoving = this.isTouching || this.motion.isRunning;
    const staysPut = isMoving && value === this.count && !this._setRectCall;
    this.count = value;
    if (staysPut) {
      // The cells stay in place, so that the finger keeps the one that it presses.
      for (const [node, { cellIndex }] of this.cellOf) this._setCellCall?.(node, cellIndex);
      return;
    }
    if (value === 0) this.cancelTouch();
    this.reloadPosition();
  }

  /**
   * Fills all cells again. The offset is kept, unless the content is too short for it. It is also kept when the list is
   * emptied and filled again.
   */
  reload(): void {
    this.num = this.count;
  }

  /** Places and fills every cell anew. */
  reloadPosition(): void {
    const { node: pressed } = this.press;
    const place = this.pressedIndex;
    // In reverse order, so that each node is used for the same cell again, which it mostly shows already.
    for (const node of [...this.cellOf.keys()].reverse()) this.hideCell(node);
    this.cells = [];
    this.takeTemplate();
    if (this._cloneNode) this.placeCells(this._cloneNode);
    if (this.cells.length > 0) this.motion.moveBy(0, 0);
    this.isStale = true;
    if (!pressed) return;
    // Shown now, as the finger's next step would find no cell otherwise.
    this.showCells();
    if (this.getCellIndex(pressed) === place) this.press.press(pressed);
  }

  /** Whether the list scrolls vertically. */
  get isUpright(): boolean {
    const { ListHorizontal, GridHorizontal } = VirtualListLayoutType;
    return this.layoutType !== ListHorizontal && this.layoutType !== GridHorizontal;
  }

  get contentSize(): Size {
    return { width: this.container.w, height: this.container.h };
  }

  /** How far the list is scrolled, to the right and downwards. */
  get scrollOffset(): Readonly<Point> {
    return this.motion.offset;
  }

  get scrollMaxOffset(): Readonly<Point> {
    return this.motion.max;
  }

  get isTouching(): boolean {
    return this.fingerId >= 0;
  }

  /** The scale of a cell while a finger presses it. */
  get zoomScale(): number {
    return this.press.zoomScale;
  }
  set zoomScale(value: number) {
    this.press.zoomScale = value;
  }

  get zoomTime(): number {
    return this.press.zoomTime;
  }
  set zoomTime(value: number) {
    this.press.zoomTime = value;
  }

  scrollToTop(duration: number | null = 1): void {
    this.To({ x: 0, y: 0 }, duration);
  }

  scrollToBottom(duration: number | null = 1): void {
    this.To(this.scrollMaxOffset, duration);
  }

  /** Does nothing if there is no such cell. */
  scrollToIndex(index: number, align: VirtualListAlign = VirtualListAlign.Start, duration: number | null = 1): void {
    const cell = this.cells[index];
    if (!cell) return;
    const gapX = this.spacingX / 2;
    const gapY = this.spacingY / 2;
    const roomX = this.node.w - cell.width;
    const roomY = this.node.h - cell.height;
    if (align === VirtualListAlign.Start) this.To({ x: cell.x - gapX, y: cell.y - gapY }, duration);
    else if (align === VirtualListAlign.Center) this.To({ x: cell.x - roomX / 2, y: cell.y - roomY / 2 }, duration);
    else this.To({ x: cell.x - roomX + gapX, y: cell.y - roomY + gapY }, duration);
  }

  /** Scrolls to an offset within some seconds, or at once with null. */
  To(offset: Readonly<Point>, duration: number | null = 1): void {
    this.cancelTouch();
    this.motion.moveTo(offset, duration);
    this.isStale = true;
  }

  /** The index of a visible cell's node; -1 for any other node. */
  getCellIndex(node: Node): number {
    return this.cellOf.get(node)?.cellIndex ?? -1;
  }

  /** The node of a cell; null while it isn't visible. */
  getCell(index: number): Node | null {
    const cell = this.cells[index];
    return (cell && this.nodeOf.get(cell)) ?? null;
  }

  get isBrowsed(): boolean {
    return this.restTime < BROWSE_SECONDS;
  }

  scrollBy(x: number, y: number): boolean {
    const { offset } = this.motion;
    const from = { x: offset.x, y: offset.y };
    this.motion.moveBy(x, y);
    this.restTime = 0;
    this.isStale = true;
    return offset.x !== from.x || offset.y !== from.y;
  }

  /** Updates the visible cells now, which otherwise happens once per frame. */
  showCells(): void {
    if (!this.isStale) return;
    this.isStale = false;
    const { motion, containerOffset, _drawRect: view } = this;
    this.container.pos(containerOffset.x - motion.offset.x, containerOffset.y + motion.offset.y);
    view.x = motion.offset.x;
    view.y = motion.offset.y;
    for (const [cell, node] of this.nodeOf) if (!isSeen(cell, view)) this.hideCell(node);
    this.shown.forEach(view, (cell) => {
      if (!this.nodeOf.has(cell)) this.showCell(cell);
    });
  }

  takeOver(touch: UITouch): boolean {
    if (this.isDragging || !this.follows(touch)) return false;
    this.fingerId = touch.id;
    this.drag(touch);
    return true;
  }

  /** The index of the pressed cell; -1 if there is none, or if the finger scrolls. */
  protected get pressedIndex(): number {
    const { node } = this.press;
    return node ? this.getCellIndex(node) : -1;
  }

  protected stopAnimations(): void {
    this.motion.stop();
    this.press.cancel();
  }

  private takeTemplate(): void {
    if (this._cloneNode || !this.node) return;
    const child = this.node.children.find((each) => each !== this.container);
    if (this.template) this._cloneNode = this.template.instantiate();
    else if (child) {
      this.template = templateOf(child);
      this._cloneNode = child.removeSelf();
    }
  }

  private resize(): void {
    const { node, containerOffset, _drawRect: view } = this;
    containerOffset.x = -node.w * node.anchor_X;
    containerOffset.y = node.h * (1 - node.anchor_Y);
    view.width = node.w;
    view.height = node.h;
    this.isStale = true;
    if (this.cells.length === 0) return;
    // The cells' places and the longest offset depend on the size, and this frame has to be drawn with them.
    this.reloadPosition();
    this.showCells();
  }

  private placeCells(template: Node): void {
    const { node, layoutType } = this;
    const isCustom = layoutType === VirtualListLayoutType.Custom;
    for (let index = 0; index < this.count; index++) {
      const cell = isCustom ? new CellRect() : new CellRect(template.w, template.h);
      this._setRectCall?.(cell, index);
      cell.cellIndex = index;
      this.cells.push(cell);
    }
    const view = { width: node.w, height: node.h };
    const content = placeCells(this.cells, this, view);
    this.container.size(content.width, content.height);
    this.motion.max.x = Math.max(0, content.width - view.width);
    this.motion.max.y = Math.max(0, content.height - view.height);
    this.shown = new VisibleCells(this.cells, this.isUpright);
  }

  private showCell(cell: CellRect): void {
    const node = this.spare.pop() ?? this.template?.instantiate();
    if (!node) return;
    node.pos(cell.x + cell.width / 2, -cell.y - cell.height / 2).scaleXY(cell.scale, cell.scale);
    if (node.w !== cell.width || node.h !== cell.height) {
      node.size(cell.width, cell.height);
      arrangeView(node);
    }
    this.container.addChildLast(node);
    node.active = true;
    if (cell.priority !== 0) this.sortByPriority(node, cell.priority);
    this.nodeOf.set(cell, node);
    this.cellOf.set(node, cell);
    this._setCellCall?.(node, cell.cellIndex);
  }

  /** Moves the node below the first one with a higher priority. */
  private sortByPriority(node: Node, priority: number): void {
    const above = this.container.children.findIndex((each) => (this.cellOf.get(each)?.priority ?? 0) > priority);
    if (above >= 0) node.setSiblingIndex(above);
  }

  private hideCell(node: Node): void {
    const cell = this.cellOf.get(node);
    if (cell) this.nodeOf.delete(cell);
    this.cellOf.delete(node);
    this.press.forget(node);
    node.active = false;
    node.removeSelf();
    this.spare.push(node);
  }

  private touchStart(touch: UITouch): void {
    touch.stopPropagation();
    if (this.isDragging && touch.id !== this.fingerId) return;
    this.fingerId = touch.id;
    this.isDragging = false;
    this.motion.stop();
    this.press.cancel();
    const at = touch.getUILocation();
    const node = this.container.children.find((child) => hitsNode(child, at));
    if (node) this.press.press(node);
  }

  private touchMove(touch: UITouch): void {
    touch.stopPropagation();
    if (touch.id !== this.fingerId) return;
    if (!this.isDragging) {
      if (this.follows(touch)) this.drag(touch);
      else if (distance(touch) > TOUCH_DISTANCE) {
        this.press.release();
        offerToOuterScroller(this.node, touch);
      }
      return;
    }
    this.motion.drag(-touch.deltaX, touch.deltaY);
    this.restTime = 0;
    this.isStale = true;
  }

  private touchEnd(touch: UITouch): void {
    touch.stopPropagation();
    if (touch.id !== this.fingerId) return;
    const pressed = this.press.node;
    this.letGo();
    const cell = pressed && this.cellOf.get(pressed);
    if (cell && this._cellClickCall && UITouch.takeTap(touch, this)) this._cellClickCall(cell.cellIndex, pressed);
  }

  private touchCancel(touch: UITouch): void {
    touch.stopPropagation();
    if (touch.id === this.fingerId) this.letGo();
  }

  private letGo(): void {
    this.fingerId = -1;
    this.press.release();
    if (!this.isDragging) return;
    this.isDragging = false;
    if (this.restTime >= REST_SECONDS) this.motion.forgetMove();
    this.motion.fling(this.inertiaTime);
  }

  private cancelTouch(): void {
    this.fingerId = -1;
    this.isDragging = false;
    this.stopAnimations();
  }

  /** Starts scrolling. The pressed node gets a cancel event. This first step of the finger doesn't move the content. */
  private drag(touch: UITouch): void {
    touch.claim(this.node);
    this.isDragging = true;
    this.press.release();
    this.motion.stop();
  }

  /** Whether the finger has moved far enough, in a direction in which the list can scroll. */
  private follows(touch: UITouch): boolean {
    if (distance(touch) <= TOUCH_DISTANCE) return false;
    const { max } = this.motion;
    const isAcross = Math.abs(touch.x - touch.startX) > Math.abs(touch.y - touch.startY);
    return (max.x > 0 && max.y > 0) || (isAcross ? max.x > 0 : max.y > 0);
  }
}

function distance(touch: UITouch): number {
  return Math.hypot(touch.x - touch.startX, touch.y - touch.startY);
}
