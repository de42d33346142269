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
 * Lets what the player has gained fly to where it is kept:
 * `CommonFlyEffect.Play(CommonFlyEffectData.create(rewards, button))`.
 */
export class CommonFlyEffect {
  /** Settles when the rewards have arrived. */
  static Play(data: CommonFlyEffectData, plan: FlyPlan = FlyPlanType.DEFAULT): Promise<void> {
    return FlyEffectContainer.ins.Play(data.getList(), plan);
  }

  /** One icon of the reward from each node. */
  static PlayOnce(
    reward: RewardRecord,
    from: NodeLike | readonly NodeLike[],
    plan: FlyPlan = FlyPlanType.DEFAULT,
    modify?: (data: FlyItemData) => FlyItemData,
  ): Promise<void> {
    const nodes = Array.isArray(from) ? (from as readonly NodeLike[]) : [from as NodeLike];
    return FlyEffectContainer.ins.PlayOnce(reward, nodes, plan, modify);
  }

  /** Rewards of this kind fly to the node's place from the third frame on: by then its view has been laid out. */
  static setTarget(target: FlyTarget, node: NodeLike): void {
    App.timer.frameOnce(3, CommonFlyEffect, CommonFlyEffect.storePlace, [target, node], false);
  }

  private static storePlace(target: FlyTarget, node: NodeLike): void {
    if (toNode(node).isValid) flyRegistry.places.set(target, FlyEffectContainer.ins.getCenterPos(node));
  }
}
