import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsStarConfig } from '../../model/rows/MartialArtsStarConfig';
import { sortedBy } from '../materials/cardCosts';
import { ReplacementItems } from '../materials/ReplacementItems';

function weightOf(reward: RewardRecord, ownBaseId: number): number {
  const row = reward.type === 'MARTIAL_ARTS' ? MartialArtsStarConfig.get(reward.code) : undefined;
  if (row) return (row.baseId === ownBaseId ? 1e9 : 0) + 1e6 * row.star;
  const star = reward.type === 'ITEM' ? ReplacementItems.ins.starOf(reward.code) : 0;
  return 1e3 * star || (RewardModel.ins.getClientParser(reward)?.quality ?? 0);
}

/** All that a rollback gives back: cards of its own kind first, then other cards, their stand-ins, and the rest. */
export function rollbackRewards(card: MartialArtsVoData): RewardRecord[] {
  const rewards = RewardModel.ins.mergeReward([
    ...card.upgradVo.backRewards(),
    ...card.starVo.backRewards(),
    ...card.cultivationVo.materialBackRewards(),
    ...card.campVo.backRewards(),
  ]);
  return sortedBy(rewards, (reward) => -weightOf(reward, card.baseId));
}
