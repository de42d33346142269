import { Ease } from '#framework/core/Ease';
import { clamp } from '#framework/core/numbers';
import type { UITouch } from '../input/UITouch';
import { LayoutPass } from '../layout/LayoutPass';
import { xFromLeft, yFromTop } from '../layout/line';
import { boxOf } from '../scene/boxOf';
import { component } from '../scene/ClassRegistry';
import { Component, type NodeLike } from '../scene/Component';
import type { Node, Point } from '../scene/Node';
import { NodeEvent } from '../scene/NodeEvent';
import { ControlEvent } from './ControlEvent';
import { BROWSE_SECONDS, type Scroller } from './Scroller';

/** From this distance on a finger scrolls. Before that it presses what is under it. */
const DRAG_DISTANCE = 10;
/** How much of its speed gliding content still has after a second. */
const GLIDE_KEPT = 0.03;
const MIN_SPEED = 20;
const BOUNCE_SECONDS = 0.25;

/** A movement of the content without a finger. */
interface Way {
  from: Point;
  to: Point;
  seconds: number;
  elapsed: number;
}

/** A target that code has set. It is a function, as elements may still be placed in this frame. */
interface Aim {
  find: () => Point;
  to: Point;
}

/**
 * Lets a finger move content that is larger than its node. Offsets are measured from the content's upper left corner,
 * to the right and downwards. All operations can be given a duration in seconds; without one they act at once. Raises
 * the scroll events of `ControlEvent` on its node.
 */
@component('ScrollView')
export class ScrollView extends Component implements Scroller {
  horizontal = false;
  vertical = true;
  /** Whether the content glides on after a quick release. */
  inertia = true;
  /** Whether the content can be pulled beyond its ends, and springs back. */
  elastic = true;
  private _content: Node | null = null;
  private readonly offset: Point = { x: 0, y: 0 };
  /** Where this component has put the content. If it is elsewhere, code has moved it. */
  private readonly placed: Point = { x: 0, y: 0 };
  /** Speed in units per second. */
  private readonly speed: Point = { x: 0, y: 0 };
  /** The movement of the finger since the last frame. */
  private readonly dragged: Point = { x: 0, y: 0 };
  private fingerId = -1;
  private isDragging = false;
  /** Seconds since a finger has moved the content. */
  private restTime = Number.POSITIVE_INFINITY;
  private way: Way | null = null;
  private aim: Aim | null = null;

  get content(): Node | null {
    return this._content;
  }
  set content(value: Node | null) {
    this._content?.off(NodeEvent.SIZE_CHANGED, this, this.keepInside);
    this._content = value;
    value?.on(NodeEvent.SIZE_CHANGED, this, this.keepInside);
    if (value) this.place();
  }

  override onEnable(): void {
    this.node.on(NodeEvent.TOUCH_START, this, this.touchStart);
    this.node.on(NodeEvent.TOUCH_MOVE, this, this.touchMove);
    this.node.on(NodeEvent.TOUCH_END, this, this.touchEnd);
    this.node.on(NodeEvent.TOUCH_CANCEL, this, this.touchEnd);
    this.node.on(NodeEvent.SIZE_CHANGED, this, this.keepInside);
    this.keepInside();
  }

  override update(dt: number): void {
    this.restTime = this.isDragging ? 0 : this.restTime + dt;
    if (this.isDragging) this.measureSpeed(dt);
    else if (this.way) this.follow(this.way, dt);
    else if (this.speed.x !== 0 || this.speed.y !== 0) this.glide(dt);
  }

  override onDisable(): void {
    this.node.offAllCaller(this);
    this.fingerId = -1;
    this.isDragging = false;
    this.restTime = Number.POSITIVE_INFINITY;
    this.stopAutoScroll();
    this.keepInside();
  }

  /** Whether a finger moves the content, or it moves by itself. */
  get isScrolling(): boolean {
    return this.isDragging || this.way !== null || this.speed.x !== 0 || this.speed.y !== 0;
  }

  get isBrowsed(): boolean {
    return this.restTime < BROWSE_SECONDS;
  }

  getScrollOffset(): Point {
    this.readOffset();
    return { x: this.offset.x, y: this.offset.y };
  }

  getMaxScrollOffset(): Point {
    const { node, _content: content } = this;
    if (!content) return { x: 0, y: 0 };
    return {
      x: Math.max(0, content.w * Math.abs(content.scaleX) - node.w),
      y: Math.max(0, content.h * Math.abs(content.scaleY) - node.h),
    };
  }

  scrollToOffset(offset: Point, seconds = 0): void {
    this.scrollWhere(() => offset, seconds);
  }

  /** Scrolls to a place from 0, the left end and the bottom, to 1. A single number is the height, with 1 at the top. */
  scrollTo(anchor: Point | number, seconds = 0): void {
    this.scrollWhere(() => {
      const max = this.getMaxScrollOffset();
      if (typeof anchor === 'number') return { x: this.getScrollOffset().x, y: max.y * (1 - anchor) };
      return { x: max.x * anchor.x, y: max.y * (1 - anchor.y) };
    }, seconds);
  }

  scrollToTop(seconds = 0): void {
    this.scrollToOffset({ x: this.getScrollOffset().x, y: 0 }, seconds);
  }

  scrollToBottom(seconds = 0): void {
    this.scrollTo(0, seconds);
  }

  scrollToLeft(seconds = 0): void {
    this.scrollToOffset({ x: 0, y: this.getScrollOffset().y }, seconds);
  }

  scrollToTopLeft(seconds = 0): void {
    this.scrollToOffset({ x: 0, y: 0 }, seconds);
  }

  /** 1 is the top, 0 the bottom. */
  scrollToPercentVertical(percent: number, seconds = 0): void {
    this.scrollTo(percent, seconds);
  }

  /** 0 is the left end, 1 the right one. */
  scrollToPercentHorizontal(percent: number, seconds = 0): void {
    this.scrollWhere(() => ({ x: this.getMaxScrollOffset().x * percent, y: this.getScrollOffset().y }), seconds);
  }

  /** Scrolls just far enough to show an element completely. */
  scrollIntoView(target: NodeLike, seconds = 0): void {
    const { node } = this;
    const element = target.uiTransform;
    this.scrollWhere(() => {
      const { left, bottom, right, top } = boxOf(element);
      const from = node.worldToLocal(element.localToWorld({ x: left, y: top }));
      const to = node.worldToLocal(element.localToWorld({ x: right, y: bottom }));
      const view = boxOf(node);
      const offset = this.getScrollOffset();
      offset.x += hiddenPart(from.x - view.left, to.x - view.left, node.w);
      offset.y += hiddenPart(view.top - from.y, view.top - to.y, node.h);
      return offset;
    }, seconds);
  }

  /** Scrolls an element to the middle of the view, or as near to it as the ends allow. */
  centreOn(target: NodeLike, seconds = 0): void {
    const { node } = this;
    const middleOf = (each: Node) => {
      const { left, bottom, right, top } = boxOf(each);
      return node.worldToLocal(each.localToWorld({ x: (left + right) / 2, y: (bottom + top) / 2 }));
    };
    this.scrollWhere(() => {
      const [from, to] = [middleOf(target.uiTransform), middleOf(node)];
      const { x, y } = this.getScrollOffset();
      return { x: x + from.x - to.x, y: y + to.y - from.y };
    }, seconds);
  }

  stopAutoScroll(): void {
    this.way = this.aim = null;
    this.speed.x = this.speed.y = 0;
  }

  scrollBy(x: number, y: number): boolean {
    const from = this.getScrollOffset();
    const to = this.clamp({ x: from.x + (this.horizontal ? x : 0), y: from.y + (this.vertical ? y : 0) });
    if (to.x === from.x && to.y === from.y) return false;
    this.restTime = 0;
    this.scrollToOffset(to);
    return true;
  }

  takeOver(touch: UITouch): boolean {
    if (this.isDragging || !this._content || !this.follows(touch)) return false;
    this.fingerId = touch.id;
    this.drag(touch);
    return true;
  }

  private scrollWhere(find: () => Point, seconds: number): void {
    this.stopAutoScroll();
    const to = this.clamp(find());
    this.readOffset();
    if (seconds > 0) this.way = { from: { ...this.offset }, to, seconds, elapsed: 0 };
    else this.moveTo(to.x, to.y);
    const aim = { find, to };
    this.aim = aim;
    LayoutPass.whenPlaced(() => this.aimAgain(aim));
  }

  /** Scrolls to the target again, as elements that were added in this frame have their places only now. */
  private aimAgain(aim: Aim): void {
    if (this.aim !== aim) return;
    this.aim = null;
    const to = this.clamp(aim.find());
    if (to.x === aim.to.x && to.y === aim.to.y) return;
    if (this.way) this.way.to = to;
    else this.moveTo(to.x, to.y);
  }

  private touchStart(touch: UITouch): void {
    // A handler may have stopped the end of an earlier press.
    if (this.isDragging || !this._content) return;
    this.fingerId = touch.id;
    this.dragged.x = this.dragged.y = 0;
    if (!this.isScrolling) return;
    // A finger that stops moving content must not press what comes to lie under it.
    this.stopAutoScroll();
    this.drag(touch);
  }

  private touchMove(touch: UITouch): void {
    if (touch.id !== this.fingerId) return;
    if (!this.isDragging) {
      if (this.follows(touch)) this.drag(touch);
      return;
    }
    touch.stopPropagation();
    this.readOffset();
    const max = this.getMaxScrollOffset();
    const x = this.horizontal ? this.pull(this.offset.x, -touch.deltaX, max.x) : 0;
    const y = this.vertical ? this.pull(this.offset.y, touch.deltaY, max.y) : 0;
    this.dragged.x += x;
    this.dragged.y += y;
    this.moveTo(this.offset.x + x, this.offset.y + y);
  }

  private touchEnd(touch: UITouch): void {
    if (touch.id !== this.fingerId) return;
    this.fingerId = -1;
    if (!this.isDragging) return;
    touch.stopPropagation();
    this.isDragging = false;
    if (!this.inertia) this.speed.x = this.speed.y = 0;
    this.bounceOrEnd();
  }

  /** Whether the finger has moved far enough, in a direction in which the content can move. */
  private follows(touch: UITouch): boolean {
    const max = this.getMaxScrollOffset();
    const across = Math.abs(touch.x - touch.startX);
    const down = Math.abs(touch.y - touch.startY);
    return (
      (this.horizontal && max.x > 0 && across > DRAG_DISTANCE && (this.vertical || across >= down)) ||
      (this.vertical && max.y > 0 && down > DRAG_DISTANCE && (this.horizontal || down >= across))
    );
  }

  private drag(touch: UITouch): void {
    touch.claim(this.node);
    this.aim = null;
    this.isDragging = true;
    this.speed.x = this.speed.y = 0;
  }

  /** How far the content moves with a step of the finger. Beyond its ends that is half, or nothing. */
  private pull(offset: number, step: number, max: number): number {
    const to = offset + step;
    if (to >= 0 && to <= max) return step;
    if (this.elastic && max > 0) return (offset < 0 && step < 0) || (offset > max && step > 0) ? step / 2 : step;
    return clamp(to, 0, max) - offset;
  }

  private measureSpeed(dt: number): void {
    if (dt <= 0) return;
    // Averaged with the last speed, so that one uneven frame changes little, and a resting finger soon has none.
    this.speed.x = (this.speed.x + this.dragged.x / dt) / 2;
    this.speed.y = (this.speed.y + this.dragged.y / dt) / 2;
    this.dragged.x = this.dragged.y = 0;
  }

  private glide(dt: number): void {
    const { speed } = this;
    this.readOffset();
    this.moveTo(this.offset.x + speed.x * dt, this.offset.y + speed.y * dt);
    const kept = GLIDE_KEPT ** dt;
    speed.x *= kept;
    speed.y *= kept;
    this.bounceOrEnd();
  }

  /** Ends a movement that is nearly at rest, and returns content that is beyond its ends. */
  private bounceOrEnd(): void {
    const { speed, offset } = this;
    const inside = this.clamp(offset);
    if (inside.x !== offset.x || inside.y !== offset.y) {
      if (this.elastic) this.scrollToOffset(inside, BOUNCE_SECONDS);
      else this.scrollToOffset(inside);
    }
    if (this.way) return;
    if (Math.abs(speed.x) < MIN_SPEED && Math.abs(speed.y) < MIN_SPEED) {
      speed.x = speed.y = 0;
      this.node.event(ControlEvent.SCROLL_ENDED, this);
    }
  }

  private follow(way: Way, dt: number): void {
    way.elapsed = Math.min(way.seconds, way.elapsed + dt);
    const at = (from: number, to: number) => Ease.quadOut(way.elapsed, from, to - from, way.seconds);
    this.moveTo(at(way.from.x, way.to.x), at(way.from.y, way.to.y));
    if (way.elapsed < way.seconds || this.way !== way) return;
    this.way = null;
    this.node.event(ControlEvent.SCROLL_ENDED, this);
  }

  private moveTo(x: number, y: number): void {
    const { offset } = this;
    if (offset.x === x && offset.y === y) return;
    offset.x = x;
    offset.y = y;
    this.place();
    this.node.event(ControlEvent.SCROLLING, this);
  }

  /** Called when content or view have changed their size. The upper left corner stays in place. */
  private keepInside(): void {
    if (!this._content) return;
    this.readOffset();
    if (!this.isDragging && !this.way) Object.assign(this.offset, this.clamp(this.offset));
    this.place();
  }

  private place(): void {
    const { node, _content: content, offset, placed } = this;
    if (!content || !node) return;
    placed.x = xFromLeft(content, -node.w * node.anchor_X - offset.x);
    placed.y = yFromTop(content, node.h * (1 - node.anchor_Y) + offset.y);
    content.pos(placed.x, placed.y);
  }

  private readOffset(): void {
    const { _content: content, offset, placed } = this;
    if (!content) return;
    offset.x += placed.x - content.x;
    offset.y += content.y - placed.y;
    placed.x = content.x;
    placed.y = content.y;
  }

  private clamp(offset: Point): Point {
    const max = this.getMaxScrollOffset();
    return { x: clamp(offset.x, 0, max.x), y: clamp(offset.y, 0, max.y) };
  }
}

/** How far to scroll to bring the part from `from` to `to` into `length`. If it is too long, its beginning counts. */
function hiddenPart(from: number, to: number, length: number): number {
  if (from < 0) return from;
  return Math.min(from, Math.max(0, to - length));
}
