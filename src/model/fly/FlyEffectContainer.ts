import type { NodeLike } from '#engine/scene/Component';
import { Node, type Point, toNode } from '#engine/scene/Node';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { LayerType } from '#ui/layers/LayerType';
import { NXImage } from '#ui/widgets/NXImage';
import { PooledIcon } from '../cell/PooledIcon';
import type { RewardRecord } from '../reward/RewardRecord';
import type { FlyEffectIcon } from './FlyEffectIcon';
import { FlyItemData, getTargetType } from './FlyItemData';
import { flyRegistry, placeOf } from './flyRegistry';
import { type FlyPlan, type FlyPlanRecord, FlyRewardTag, type FlyTarget, type FlyTargetAnimation } from './flyTypes';

/** Covers the whole screen above the battle. Flying icons are its children. */
export class FlyEffectContainer extends Node {
  private static instance: FlyEffectContainer | undefined;
  /** The animations at the targets of running flights. */
  readonly targetSprtie = new Map<FlyTarget, FlyTargetAnimation>();

  static get ins(): FlyEffectContainer {
    let container = FlyEffectContainer.instance;
    if (!container?.isValid) {
      container = new FlyEffectContainer('FlyEffectContainer');
      FlyEffectContainer.instance = container;
      App.gui.getLayerByName(LayerType.BATTLE_UP)?.addChildLast(container);
      container.sidedAlign = 0;
    }
    return container;
  }

  /** Settles when the last icon of every reward has arrived. */
  async Play(items: readonly FlyItemData[], plan: FlyPlan): Promise<void> {
    const [first] = items;
    if (!first) return;
    this.addBackpackAnimation(first.type);
    await Promise.all(items.map((item) => this.addOnce(item, plan)));
    await this.removeBackpackAnimation(first.type);
  }

  /** Lets one icon fly from each node, as large as the picture there. `modify` may change its way. */
  async PlayOnce(
    reward: RewardRecord,
    nodes: readonly NodeLike[],
    plan: FlyPlan,
    modify?: (data: FlyItemData) => FlyItemData,
  ): Promise<void> {
    const icons = nodes.map((source, index) => {
      const data = this.createData(reward, source);
      const icon = this.createIcon(plan, modify?.(data) ?? data, index);
      const picture = toNode(source).getComponentInChildren(NXImage);
      if (picture) icon.size(picture.w, picture.h);
      return icon;
    });
    await this.start(icons);
  }

  createData(reward: RewardRecord, source: NodeLike): FlyItemData {
    return new FlyItemData(reward, this.getCenterPos(source), placeOf(getTargetType(reward)));
  }

  /** Where the node's origin is seen in this container, whichever camera draws it. The middle for a destroyed node. */
  getCenterPos(source: NodeLike): Point {
    const node = toNode(source);
    return node?.isValid ? node.localToGlobal({ x: 0, y: 0 }, this) : { x: 0, y: 0 };
  }

  private async addOnce(item: FlyItemData, plan: FlyPlan): Promise<void> {
    await this.start(Array.from({ length: item.num }, (_, index) => this.createIcon(plan, item, index)));
  }

  private createIcon(plan: FlyPlan, data: FlyItemData, index: number): FlyEffectIcon {
    const [iconClass, planClass] = flyRegistry.plans.get(plan) as FlyPlanRecord;
    const { node } = PooledIcon.Get('');
    const icon = node.addComponent(iconClass);
    icon.animationComponent = node.addComponent(planClass);
    icon.index = index;
    icon.data = data;
    icon.target = this.targetSprtie.get(data.type);
    icon.setData();
    this.parentFor(data.reward).addChildLast(node.pos(data.startX, data.startY));
    return icon;
  }

  private parentFor({ meta }: RewardRecord): Node {
    const { idleFlightBox } = flyRegistry;
    return meta === FlyRewardTag.__HANG_UP_FLY_REWARD_TAG && idleFlightBox?.isValid ? idleFlightBox : this;
  }

  /** Settles with the last icon, which is the latest to arrive. */
  private start(icons: readonly FlyEffectIcon[]): Promise<void> {
    return new Promise((resolve) => {
      const last = icons.at(-1);
      if (last) last.onContinue = resolve;
      else resolve();
      for (const icon of icons) void icon.run();
    });
  }

  private addBackpackAnimation(type: FlyTarget): void {
    const target = flyRegistry.targets.get(type);
    if (!target || this.targetSprtie.has(type)) return;
    this.targetSprtie.set(type, target);
    // On the main scene the animation is in its own place already.
    if (!MainUIMgr.CLS || !MainUIMgr.ins.isInMain()) this.addChildLast(target);
  }

  private async removeBackpackAnimation(type: FlyTarget): Promise<void> {
    const target = this.targetSprtie.get(type);
    if (!target) return;
    await target.Remove?.();
    target.removeSelf();
    this.targetSprtie.delete(type);
  }
}
