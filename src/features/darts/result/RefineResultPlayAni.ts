import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import type { RewardCell } from '#model/cell/RewardCell';
import { RewardListEnterAnim } from '#model/rewardShow/RewardListEnterAnim';
import { DartsRefineItem } from './DartsRefineItem';

/** The reveal of weapons that have risen: none is a highlight, and none is new. */
@component('RefineResultPlayAni')
export class RefineResultPlayAni extends RewardListEnterAnim {
  protected override cellOf(node: Node): RewardCell | null {
    return node.getComponent(DartsRefineItem)?.item ?? null;
  }

  protected override prizeOf(): null {
    return null;
  }
}
