import type { NodeLike } from '#engine/scene/Component';
import { toNode } from '#engine/scene/Node';
import { App } from '#framework/App';
import type { RewardRecord } from '../reward/RewardRecord';
import type { CommonFlyEffectData } from './CommonFlyEffectData';
import { FlyEffectContainer } from './FlyEffectContainer';
import type { FlyItemData } from './FlyItemData';
import { flyRegistry } from './flyRegistry';
import { type FlyPlan, FlyPlanType, type FlyTarget } from './flyTypes';

/**
 * Lets rewards fly from a button to the place on the screen where they are kept:
 * `CommonFlyEffect.Play(CommonFlyEffectData.create(rewards, button))`.
 */
export class CommonFlyEffect {
  /** Settles when the rewards have arrived. */
  static Play(data: CommonFlyEffectData, plan: FlyPlan = FlyPlanType.DEFAULT): Promise<void> {
    return FlyEffectContainer.ins.Play(data.getList(), plan);
  }

  /** Lets one icon of the reward fly from each node. */
  static PlayOnce(
    reward: RewardRecord,
    from: NodeLike | readonly NodeLike[],
    plan: FlyPlan = FlyPlanType.DEFAULT,
    modify?: (data: FlyItemData) => FlyItemData,
  ): Promise<void> {
    const nodes = Array.isArray(from) ? (from as readonly NodeLike[]) : [from as NodeLike];
    return FlyEffectContainer.ins.PlayOnce(reward, nodes, plan, modify);
  }

  /** Sets where rewards of this kind fly. The place is read three frames later, when the node's view has its layout. */
  static setTarget(target: FlyTarget, node: NodeLike): void {
    App.timer.frameOnce(3, CommonFlyEffect, CommonFlyEffect.storePlace, [target, node], false);
  }

  private static storePlace(target: FlyTarget, node: NodeLike): void {
    if (toNode(node).isValid) flyRegistry.places.set(target, FlyEffectContainer.ins.getCenterPos(node));
  }
}
