import { hitsNode } from '#engine/input/hitTest';
import type { UITouch } from '#engine/input/UITouch';
import type { NodeLike } from '#engine/scene/Component';
import { Node, type Point, toNode } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { NXTypeDefinition } from '#framework/loader/AssetMarks';
import { LoaderMgr } from '#framework/loader/LoaderMgr';
import { LayerMgr } from '../layers/LayerMgr';
import { LayerType } from '../layers/LayerType';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { COVER_SIDE } from '../layout/darken';
import { centerBeside, chooseDirection } from './placeTips';
import type { TipsInterface } from './TipsInterface';

type TipsClass<View extends TipsInterface = TipsInterface> = new () => View;
/** The parameters of the view's `setData`. */
type DataOf<View extends TipsInterface> = Parameters<View['setData']>;

const ENTER_MS = 150;

/** Opens tips beside the node that was tapped. A tap elsewhere closes the topmost. */
@SingletonM
export class TipsMgr {
  declare static readonly ins: TipsMgr;
  /** Set on a view's class while the view is open. */
  static readonly OPEN_TAG = '___$_$$00_#_TipsInterface_show';

  /** The open views. The last one is the topmost. */
  readonly tipsStack: TipsInterface[] = [];
  readonly maskList: Node[] = [];
  /** The views by their class. Each is created once. */
  readonly tipsMap = new Map<TipsClass, TipsInterface>();
  /** Classes of views that are open or about to open. */
  readonly openedTypes = new Set<TipsClass>();

  /** `target` is the node that was tapped, `data` is passed to the view. Does nothing if such tips are open. */
  static show<View extends TipsInterface>(
    target: NodeLike,
    cls: TipsClass<View>,
    ...data: DataOf<View>
  ): Promise<void> {
    const node = toNode(target);
    return TipsMgr.ins.open(node.localToWorld({ x: 0, y: 0 }), cls, data, node);
  }

  /** Opens tips beside the finger. */
  static show1<View extends TipsInterface>(touch: UITouch, cls: TipsClass<View>, ...data: DataOf<View>): Promise<void> {
    return TipsMgr.ins.open(touch.getUILocation(), cls, data);
  }

  static isShow(cls: TipsClass): boolean {
    return (cls as unknown as Record<string, unknown>)[TipsMgr.OPEN_TAG] === true;
  }

  /** The topmost view. */
  get tips(): TipsInterface | undefined {
    return this.tipsStack.at(-1);
  }

  /** Closes the topmost view. */
  removeStackOnce(): void {
    this.onClick();
  }

  private async open(world: Point, cls: TipsClass, args: readonly unknown[], target?: Node): Promise<void> {
    if (this.openedTypes.has(cls)) return;
    this.openedTypes.add(cls);
    const view = await this.createClass(cls);
    if (!view) {
      this.openedTypes.delete(cls);
      return;
    }
    view.tipsTarget = target ?? null;
    this.injectMask(view);
    markOpen(view, true);
    this.tipsStack.push(view);
    // What they explain may be elsewhere on the new screen.
    App.gui.on(LayerMgr.RESIZE, this, this.closeAll);
    view.setData(...args);
    this.place(view, world, target);
  }

  private async createClass(cls: TipsClass): Promise<TipsInterface | undefined> {
    const view = this.tipsMap.get(cls) ?? (await this.load(cls));
    if (!view?.parent) return view;
    App.log.error(`${cls.name}类型的TIPS不能打开两个`);
    return undefined;
  }

  private async load(cls: TipsClass): Promise<TipsInterface | undefined> {
    const view = await LoaderMgr.loadUIComp(true, NXTypeDefinition.EMPTY, cls);
    if (!view) return undefined;
    // Taps on the view don't reach the mask, which would close it.
    if (!view.isClickSelfClose) view.node.on(NodeEvent.TOUCH_END, this, keepTouch);
    this.tipsMap.set(cls, view);
    return view;
  }

  private injectMask(view: TipsInterface): void {
    const layer = App.gui.getLayerByName(view.layerType || LayerType.MSG) as Node;
    const mask = this.maskList.pop() ?? this.createMask();
    mask.on(NodeEvent.TOUCH_END, this, this.onClick);
    layer.addChildLast(mask);
    view.tipsMask = mask;
    mask.addChildLast(view);
  }

  private createMask(): Node {
    // Larger than any screen, as a tap beside the mask would reach the window below.
    const mask = new Node('tipsMask').size(COVER_SIDE, COVER_SIDE);
    for (const phase of [NodeEvent.TOUCH_START, NodeEvent.TOUCH_MOVE, NodeEvent.TOUCH_END]) {
      mask.on(phase, this, this.letThrough);
    }
    return mask;
  }

  /** Lets a tap beside a drawer reach what lies there. A tap on the button that has opened it only closes it. */
  private letThrough(touch: UITouch): void {
    const { tips } = this;
    if (!tips?.isDrawer || touch.target !== tips.tipsMask) return;
    const at = { x: touch.startX, y: touch.startY };
    touch.preventSwallow = ![tips.node, tips.tipsTarget].some((node) => node?.isValid && hitsNode(node, at));
  }

  private place(view: TipsInterface, world: Point, target: Node | undefined): void {
    const layer = App.gui.getLayerByName(LayerType.MSG) as Node;
    const point = layer.worldToLocal(world);
    // Moved aside, so that the button that has opened a drawer stays visible.
    if (view.isDrawer && target) point.x -= (Math.sign(point.x) * target.w) / 2;
    const screen = { w: ScreenMetrics.uiWidth, h: ScreenMetrics.uiHeight };
    const { x, y } = centerBeside(point, view, screen, view.direction ?? chooseDirection(point), target?.h);
    view.pos(x + view.w * (view.anchor_X - 0.5), y + view.h * (view.anchor_Y - 0.5));
    const { node } = view;
    App.Tween.clearAll(node);
    node.scaleXY(0.92, 0.92).alpha = 0.2;
    App.Tween.to(node, { scaleX: 1, scaleY: 1, alpha: 1 }, ENTER_MS, 'quadOut');
  }

  private closeAll(): void {
    while (this.tips) this.onClick();
  }

  private onClick(): void {
    const view = this.tipsStack.pop();
    const mask = view?.tipsMask;
    if (!view || !mask) return;
    mask.removeSelf().off(NodeEvent.TOUCH_END, this, this.onClick);
    this.maskList.push(mask);
    markOpen(view, false);
    view.tipsMask = null;
    view.removeSelf();
    this.openedTypes.delete(view.constructor as TipsClass);
  }
}

function keepTouch(touch: UITouch): void {
  touch.stopPropagation();
}

function markOpen(view: TipsInterface, isOpen: boolean): void {
  (view.constructor as unknown as Record<string, boolean>)[TipsMgr.OPEN_TAG] = isOpen;
}
