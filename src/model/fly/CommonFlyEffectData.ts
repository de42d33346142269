import type { NodeLike } from '#engine/scene/Component';
import { BaseRewardParser } from '../reward/BaseRewardParser';
import type { RewardRecord } from '../reward/RewardRecord';
import { FlyEffectContainer } from './FlyEffectContainer';
import type { FlyItemData } from './FlyItemData';

type Reward = RewardRecord | BaseRewardParser | null | undefined;

/** Rewards, with the places at this moment from which and to which they fly. */
export class CommonFlyEffectData {
  private constructor(readonly flyList: readonly FlyItemData[]) {}

  /** Each reward flies from the node at the same index, or from the last node if there are fewer. */
  static create(rewards: readonly Reward[], from: NodeLike | readonly NodeLike[]): CommonFlyEffectData {
    const nodes = Array.isArray(from) ? (from as readonly NodeLike[]) : [from as NodeLike];
    const items: FlyItemData[] = [];
    rewards.forEach((reward, i) => {
      const record = reward instanceof BaseRewardParser ? (reward.reward ?? reward.cost) : reward;
      const node = nodes[Math.min(i, nodes.length - 1)];
      if (record && node) items.push(FlyEffectContainer.ins.createData(record, node));
    });
    return new CommonFlyEffectData(items);
  }

  getList(): readonly FlyItemData[] {
    return this.flyList;
  }
}
