import type { MoveRow } from '#features/martialArts/moves/moveRows';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import type { LotteryResult } from '../recruit/records';

export interface DrawnMove {
  kind: MoveRow;
  /** What came in place of a move that the player had already. */
  fragments: RewardRecord | undefined;
}

/** Pairs each move that fell with what was granted for it. Every reward stands for one move only. */
export function drawnMoves({
  showResult,
  rewardResult,
}: Pick<LotteryResult, 'showResult' | 'rewardResult'>): DrawnMove[] {
  const unmatched = [...(rewardResult ?? [])];
  const take = ({ type, code, amount }: RewardRecord) => {
    const index = unmatched.findIndex((each) => each.type === type && each.code === code && each.amount === amount);
    return index >= 0 && unmatched.splice(index, 1).length > 0;
  };
  return (showResult ?? []).flatMap((shown) => {
    const kind = MartialArtsZhaoShiConfigLO.get(shown.code);
    if (!kind) return [];
    return { kind, fragments: take(shown) ? undefined : (kind.fragmentRewards?.list.find(take) ?? shown) };
  });
}
